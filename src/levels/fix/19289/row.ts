import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2440, newtips: true } satisfies LevelRow;
