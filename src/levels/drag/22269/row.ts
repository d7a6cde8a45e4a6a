import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2900, newtips: true } satisfies LevelRow;
