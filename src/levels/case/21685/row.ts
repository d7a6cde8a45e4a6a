import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3430, newtips: true } satisfies LevelRow;
