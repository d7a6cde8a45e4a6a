import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2530, newtips: true } satisfies LevelRow;
