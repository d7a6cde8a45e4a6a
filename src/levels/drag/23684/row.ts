import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1820, type: [4], newtips: true } satisfies LevelRow;
