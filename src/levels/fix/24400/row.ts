import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3500, newtips: true } satisfies LevelRow;
