import type { LevelRow } from '../../../common/contract.ts';

export default { place: 900, newtips: true } satisfies LevelRow;
