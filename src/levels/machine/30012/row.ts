import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2570, newtips: true } satisfies LevelRow;
