import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4190, newtips: true } satisfies LevelRow;
