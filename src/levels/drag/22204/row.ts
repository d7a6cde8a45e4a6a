import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2730, newtips: true } satisfies LevelRow;
