import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1250, newtips: true } satisfies LevelRow;
