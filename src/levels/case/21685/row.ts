import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1180, newtips: true } satisfies LevelRow;
