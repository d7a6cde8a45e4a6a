import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3490, newtips: true } satisfies LevelRow;
