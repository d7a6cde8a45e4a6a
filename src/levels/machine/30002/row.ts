import type { LevelRow } from '../../../common/contract.ts';

export default { place: 310, newtips: true } satisfies LevelRow;
