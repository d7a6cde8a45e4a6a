import type { LevelRow } from '../../../common/contract.ts';

export default { place: 200, newtips: true } satisfies LevelRow;
