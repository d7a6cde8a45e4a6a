import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2410, newtips: true } satisfies LevelRow;
