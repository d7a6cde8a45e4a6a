import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3320, newtips: true } satisfies LevelRow;
