import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1740, newtips: true } satisfies LevelRow;
