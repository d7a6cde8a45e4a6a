import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3390, newtips: true } satisfies LevelRow;
