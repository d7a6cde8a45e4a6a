import type { LevelRow } from '../../../common/contract.ts';

export default { place: 790, newtips: true } satisfies LevelRow;
