import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2010, newtips: true } satisfies LevelRow;
