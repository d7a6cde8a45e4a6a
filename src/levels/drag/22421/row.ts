import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1460, newtips: true } satisfies LevelRow;
