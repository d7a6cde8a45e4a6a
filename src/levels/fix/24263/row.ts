import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3650, newtips: true } satisfies LevelRow;
