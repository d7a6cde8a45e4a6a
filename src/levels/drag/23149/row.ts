import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3690, newtips: true } satisfies LevelRow;
