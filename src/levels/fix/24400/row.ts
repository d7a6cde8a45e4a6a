import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3980, newtips: true } satisfies LevelRow;
