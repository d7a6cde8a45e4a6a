import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2020, newtips: true } satisfies LevelRow;
