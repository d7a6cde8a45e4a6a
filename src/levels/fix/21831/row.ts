import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1470, newtips: true } satisfies LevelRow;
