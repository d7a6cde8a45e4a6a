import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1290, newtips: true } satisfies LevelRow;
