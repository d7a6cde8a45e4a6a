import type { LevelRow } from '../../../common/contract.ts';

export default { place: 670, newtips: true } satisfies LevelRow;
