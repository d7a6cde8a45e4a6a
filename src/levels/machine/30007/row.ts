import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1090, newtips: true } satisfies LevelRow;
