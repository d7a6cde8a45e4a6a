import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2240, newtips: true } satisfies LevelRow;
