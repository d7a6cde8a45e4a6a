import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2930, newtips: true } satisfies LevelRow;
