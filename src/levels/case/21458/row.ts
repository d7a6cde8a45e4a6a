import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1100, tag: 'hot', newtips: true } satisfies LevelRow;
