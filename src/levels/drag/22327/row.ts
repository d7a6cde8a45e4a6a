import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4100, newtips: true } satisfies LevelRow;
