import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4310, newtips: true } satisfies LevelRow;
