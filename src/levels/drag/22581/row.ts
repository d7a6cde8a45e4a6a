import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2660, newtips: true } satisfies LevelRow;
