import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3540, newtips: true } satisfies LevelRow;
