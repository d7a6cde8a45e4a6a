import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2110, newtips: true } satisfies LevelRow;
