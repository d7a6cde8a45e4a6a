import type { LevelRow } from '../../../common/contract.ts';

export default { place: 890, type: [4], newtips: true } satisfies LevelRow;
