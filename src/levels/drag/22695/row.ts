import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3580, newtips: true } satisfies LevelRow;
