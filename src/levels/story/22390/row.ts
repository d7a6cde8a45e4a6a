import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2780, type: [2], newtips: true } satisfies LevelRow;
