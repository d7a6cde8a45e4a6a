import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2450, newtips: true } satisfies LevelRow;
