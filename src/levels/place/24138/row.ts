import type { LevelRow } from '../../../common/contract.ts';

export default { place: 520, type: [4], newtips: true } satisfies LevelRow;
