import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3400, newtips: true } satisfies LevelRow;
