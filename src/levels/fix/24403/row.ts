import type { LevelRow } from '../../../common/contract.ts';

export default { place: 990, newtips: true } satisfies LevelRow;
