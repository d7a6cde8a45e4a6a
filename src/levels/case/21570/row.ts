import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2860, newtips: true } satisfies LevelRow;
