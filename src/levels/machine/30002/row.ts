import type { LevelRow } from '../../../common/contract.ts';

export default { place: 950, newtips: true } satisfies LevelRow;
