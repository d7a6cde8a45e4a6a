import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2780, newtips: true } satisfies LevelRow;
