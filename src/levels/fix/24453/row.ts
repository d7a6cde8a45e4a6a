import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3590, newtips: true } satisfies LevelRow;
