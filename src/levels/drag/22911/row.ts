import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2360, newtips: true } satisfies LevelRow;
