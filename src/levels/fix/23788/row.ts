import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1110, newtips: true } satisfies LevelRow;
