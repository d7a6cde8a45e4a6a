import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3270, newtips: true } satisfies LevelRow;
