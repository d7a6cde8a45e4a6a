import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4160, newtips: true } satisfies LevelRow;
