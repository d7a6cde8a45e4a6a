import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1920, newtips: true } satisfies LevelRow;
