import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3360, newtips: true } satisfies LevelRow;
