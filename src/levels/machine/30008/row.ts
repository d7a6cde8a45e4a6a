import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2840, newtips: true } satisfies LevelRow;
