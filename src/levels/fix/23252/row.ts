import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3330, newtips: true } satisfies LevelRow;
