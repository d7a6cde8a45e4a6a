import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3100, newtips: true } satisfies LevelRow;
