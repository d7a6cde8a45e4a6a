import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3460, newtips: true } satisfies LevelRow;
