import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4010, newtips: true } satisfies LevelRow;
