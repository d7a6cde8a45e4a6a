import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4110, newtips: true } satisfies LevelRow;
