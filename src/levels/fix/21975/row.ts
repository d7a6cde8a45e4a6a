import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4320, newtips: true } satisfies LevelRow;
