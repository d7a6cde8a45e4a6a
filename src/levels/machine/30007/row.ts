import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3380, newtips: true } satisfies LevelRow;
