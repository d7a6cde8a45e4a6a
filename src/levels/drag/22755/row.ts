import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3420, newtips: true } satisfies LevelRow;
