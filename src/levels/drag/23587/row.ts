import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1800, newtips: true } satisfies LevelRow;
