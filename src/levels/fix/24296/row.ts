import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2940, newtips: true } satisfies LevelRow;
