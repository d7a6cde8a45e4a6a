import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2560, newtips: true } satisfies LevelRow;
