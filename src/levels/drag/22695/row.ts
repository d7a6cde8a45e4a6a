import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3720, newtips: true } satisfies LevelRow;
