import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1660, newtips: true } satisfies LevelRow;
