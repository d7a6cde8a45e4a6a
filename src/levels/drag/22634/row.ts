import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4350, newtips: true } satisfies LevelRow;
