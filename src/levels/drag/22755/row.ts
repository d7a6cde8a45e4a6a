import type { LevelRow } from '../../../common/contract.ts';

export default { place: 380, newtips: true } satisfies LevelRow;
