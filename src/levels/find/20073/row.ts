import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3210, newtips: true } satisfies LevelRow;
