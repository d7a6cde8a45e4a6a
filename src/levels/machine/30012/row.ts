import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1670, newtips: true } satisfies LevelRow;
