import type { LevelRow } from '../../../common/contract.ts';

export default { place: 370, tag: 'hot', newtips: true } satisfies LevelRow;
