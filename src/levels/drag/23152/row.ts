import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4140, newtips: true } satisfies LevelRow;
