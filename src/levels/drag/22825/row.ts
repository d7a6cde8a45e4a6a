import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2320, newtips: true } satisfies LevelRow;
