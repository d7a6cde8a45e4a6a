import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1770, newtips: true } satisfies LevelRow;
