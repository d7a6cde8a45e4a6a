import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4040, newtips: true } satisfies LevelRow;
