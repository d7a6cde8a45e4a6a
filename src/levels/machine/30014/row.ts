import type { LevelRow } from '../../../common/contract.ts';

export default { place: 800, newtips: true } satisfies LevelRow;
