import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1200, newtips: true } satisfies LevelRow;
