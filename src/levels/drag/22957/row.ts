import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1340, newtips: true } satisfies LevelRow;
