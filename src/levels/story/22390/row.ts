import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3630, type: [2], newtips: true } satisfies LevelRow;
