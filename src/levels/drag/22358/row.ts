import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2190, newtips: true } satisfies LevelRow;
