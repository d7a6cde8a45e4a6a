import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3630, newtips: true } satisfies LevelRow;
