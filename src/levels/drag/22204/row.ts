import type { LevelRow } from '../../../common/contract.ts';

export default { place: 730, newtips: true } satisfies LevelRow;
