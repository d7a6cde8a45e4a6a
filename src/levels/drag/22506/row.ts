import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1570, newtips: true } satisfies LevelRow;
