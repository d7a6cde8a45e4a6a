import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3230, newtips: true } satisfies LevelRow;
