import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1930, newtips: true } satisfies LevelRow;
