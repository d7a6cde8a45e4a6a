import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1510, newtips: true } satisfies LevelRow;
