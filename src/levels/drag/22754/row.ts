import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3280, newtips: true } satisfies LevelRow;
