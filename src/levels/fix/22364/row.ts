import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3470, newtips: true } satisfies LevelRow;
