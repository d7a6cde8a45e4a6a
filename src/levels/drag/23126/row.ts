import type { LevelRow } from '../../../common/contract.ts';

export default { place: 930, newtips: true } satisfies LevelRow;
