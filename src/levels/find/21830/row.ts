import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2270, newtips: true } satisfies LevelRow;
