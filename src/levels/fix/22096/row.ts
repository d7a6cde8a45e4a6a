import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4240, newtips: true } satisfies LevelRow;
