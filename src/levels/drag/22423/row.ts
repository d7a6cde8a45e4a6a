import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2980, newtips: true } satisfies LevelRow;
