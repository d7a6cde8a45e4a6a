import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2490, newtips: true } satisfies LevelRow;
