import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3890, tag: 'hot', newtips: true } satisfies LevelRow;
