import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3140, newtips: true } satisfies LevelRow;
