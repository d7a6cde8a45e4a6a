import type { LevelRow } from '../../../common/contract.ts';

export default { place: 370, newtips: true } satisfies LevelRow;
