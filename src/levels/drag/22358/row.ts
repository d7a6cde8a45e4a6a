import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4200, newtips: true } satisfies LevelRow;
