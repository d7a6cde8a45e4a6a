import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1750, newtips: true } satisfies LevelRow;
