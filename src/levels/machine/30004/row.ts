import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1150, newtips: true } satisfies LevelRow;
