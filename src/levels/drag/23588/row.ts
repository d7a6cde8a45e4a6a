import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1310, newtips: true } satisfies LevelRow;
