import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1100, type: [4], newtips: true } satisfies LevelRow;
