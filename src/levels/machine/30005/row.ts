import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1480, newtips: true } satisfies LevelRow;
