import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2000, newtips: true } satisfies LevelRow;
