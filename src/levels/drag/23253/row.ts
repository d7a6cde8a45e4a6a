import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1600, newtips: true } satisfies LevelRow;
