import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2680, newtips: true } satisfies LevelRow;
