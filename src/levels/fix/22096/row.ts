import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2500, newtips: true } satisfies LevelRow;
