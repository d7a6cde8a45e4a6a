import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2370, type: [2], tag: 'hot', newtips: true } satisfies LevelRow;
