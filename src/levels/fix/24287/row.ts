import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3440, newtips: true } satisfies LevelRow;
