import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2200, newtips: true } satisfies LevelRow;
