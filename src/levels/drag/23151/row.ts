import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1580, newtips: true } satisfies LevelRow;
