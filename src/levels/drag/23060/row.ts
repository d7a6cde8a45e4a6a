import type { LevelRow } from '../../../common/contract.ts';

export default { place: 430, newtips: true } satisfies LevelRow;
