import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4150, newtips: true } satisfies LevelRow;
