import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1070, newtips: true } satisfies LevelRow;
