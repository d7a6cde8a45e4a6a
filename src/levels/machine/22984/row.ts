import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3120, newtips: true } satisfies LevelRow;
