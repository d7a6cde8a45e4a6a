import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2070, newtips: true } satisfies LevelRow;
