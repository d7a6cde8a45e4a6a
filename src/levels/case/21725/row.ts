import type { LevelRow } from '../../../common/contract.ts';

export default { place: 420, newtips: true } satisfies LevelRow;
