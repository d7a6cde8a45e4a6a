import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3180, newtips: true } satisfies LevelRow;
