import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3560, newtips: true } satisfies LevelRow;
