import type { LevelRow } from '../../../common/contract.ts';

export default { place: 220, newtips: true } satisfies LevelRow;
