import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1880, newtips: true } satisfies LevelRow;
