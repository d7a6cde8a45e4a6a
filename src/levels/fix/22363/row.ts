import type { LevelRow } from '../../../common/contract.ts';

export default { place: 750, newtips: true } satisfies LevelRow;
