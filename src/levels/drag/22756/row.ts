import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2040, newtips: true } satisfies LevelRow;
