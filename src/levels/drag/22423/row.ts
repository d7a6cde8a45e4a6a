import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2120, newtips: true } satisfies LevelRow;
