import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3950, newtips: true } satisfies LevelRow;
