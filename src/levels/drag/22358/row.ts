import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1230, newtips: true } satisfies LevelRow;
