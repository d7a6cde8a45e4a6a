import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1900, newtips: true } satisfies LevelRow;
