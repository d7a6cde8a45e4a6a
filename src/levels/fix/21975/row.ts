import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1950, newtips: true } satisfies LevelRow;
