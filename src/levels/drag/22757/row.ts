import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2740, newtips: true } satisfies LevelRow;
