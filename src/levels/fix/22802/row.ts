import type { LevelRow } from '../../../common/contract.ts';

export default { place: 230, newtips: true } satisfies LevelRow;
