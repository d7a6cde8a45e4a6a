import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3070, newtips: true } satisfies LevelRow;
