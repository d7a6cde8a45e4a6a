import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3740, newtips: true } satisfies LevelRow;
