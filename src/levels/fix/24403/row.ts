import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4360, newtips: true } satisfies LevelRow;
