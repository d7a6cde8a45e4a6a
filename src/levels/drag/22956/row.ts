import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2670, newtips: true } satisfies LevelRow;
