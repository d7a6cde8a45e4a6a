import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1530, newtips: true } satisfies LevelRow;
