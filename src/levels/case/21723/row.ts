import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3900, newtips: true } satisfies LevelRow;
