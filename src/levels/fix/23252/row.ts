import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2430, newtips: true } satisfies LevelRow;
