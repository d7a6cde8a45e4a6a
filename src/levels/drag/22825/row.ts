import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2590, newtips: true } satisfies LevelRow;
