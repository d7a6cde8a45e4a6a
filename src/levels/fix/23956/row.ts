import type { LevelRow } from '../../../common/contract.ts';

export default { place: 560, newtips: true } satisfies LevelRow;
