import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3250, newtips: true } satisfies LevelRow;
