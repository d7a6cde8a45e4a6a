import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4070, newtips: true } satisfies LevelRow;
