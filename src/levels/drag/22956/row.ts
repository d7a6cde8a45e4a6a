import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3020, newtips: true } satisfies LevelRow;
