import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3310, newtips: true } satisfies LevelRow;
