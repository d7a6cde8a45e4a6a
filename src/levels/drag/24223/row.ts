import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1540, newtips: true } satisfies LevelRow;
