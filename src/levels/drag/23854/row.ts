import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1780, type: [4], newtips: true } satisfies LevelRow;
