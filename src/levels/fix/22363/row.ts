import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2170, newtips: true } satisfies LevelRow;
