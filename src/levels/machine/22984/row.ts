import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2290, newtips: true } satisfies LevelRow;
