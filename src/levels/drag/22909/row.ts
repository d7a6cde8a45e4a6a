import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4370, newtips: true } satisfies LevelRow;
