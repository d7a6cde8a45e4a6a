import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4230, newtips: true } satisfies LevelRow;
