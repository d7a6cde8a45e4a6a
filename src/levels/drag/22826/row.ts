import type { LevelRow } from '../../../common/contract.ts';

export default { place: 290, newtips: true } satisfies LevelRow;
