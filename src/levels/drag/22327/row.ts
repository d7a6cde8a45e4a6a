import type { LevelRow } from '../../../common/contract.ts';

export default { place: 160, newtips: true } satisfies LevelRow;
