import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1300, newtips: true } satisfies LevelRow;
