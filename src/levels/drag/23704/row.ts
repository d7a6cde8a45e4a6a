import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1730, newtips: true } satisfies LevelRow;
