import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4080, newtips: true } satisfies LevelRow;
