import type { LevelRow } from '../../../common/contract.ts';

export default { place: 940, newtips: true } satisfies LevelRow;
