import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1380, tag: 'hot', newtips: true } satisfies LevelRow;
