import type { LevelRow } from '../../../common/contract.ts';

export default { place: 780, newtips: true } satisfies LevelRow;
