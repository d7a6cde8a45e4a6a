import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2640, tag: 'hot', newtips: true } satisfies LevelRow;
