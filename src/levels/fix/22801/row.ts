import type { LevelRow } from '../../../common/contract.ts';

export default { place: 870, newtips: true } satisfies LevelRow;
