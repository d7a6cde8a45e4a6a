import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4340, newtips: true } satisfies LevelRow;
