import type { LevelRow } from '../../../common/contract.ts';

export default { place: 110, newtips: true } satisfies LevelRow;
