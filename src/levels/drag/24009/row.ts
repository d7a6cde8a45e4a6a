import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2420, newtips: true } satisfies LevelRow;
