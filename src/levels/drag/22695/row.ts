import type { LevelRow } from '../../../common/contract.ts';

export default { place: 90, newtips: true } satisfies LevelRow;
