import type { LevelRow } from '../../../common/contract.ts';

export default { place: 710, newtips: true } satisfies LevelRow;
