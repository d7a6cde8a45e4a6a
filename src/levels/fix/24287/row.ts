import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1390, newtips: true } satisfies LevelRow;
