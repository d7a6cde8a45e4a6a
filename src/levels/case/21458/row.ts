import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1490, tag: 'hot', newtips: true } satisfies LevelRow;
