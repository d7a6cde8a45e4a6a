import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1960, newtips: true } satisfies LevelRow;
