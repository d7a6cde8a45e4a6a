import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2330, newtips: true } satisfies LevelRow;
