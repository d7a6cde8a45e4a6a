import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2550, newtips: true } satisfies LevelRow;
