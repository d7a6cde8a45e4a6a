import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1610, newtips: true } satisfies LevelRow;
