import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3200, newtips: true } satisfies LevelRow;
