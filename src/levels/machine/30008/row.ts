import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3940, newtips: true } satisfies LevelRow;
