import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2700, newtips: true } satisfies LevelRow;
