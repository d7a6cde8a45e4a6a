import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3600, newtips: true } satisfies LevelRow;
