import type { LevelRow } from '../../../common/contract.ts';

export default { place: 960, newtips: true } satisfies LevelRow;
