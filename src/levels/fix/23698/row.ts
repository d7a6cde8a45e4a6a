import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3060, tag: 'hot', newtips: true } satisfies LevelRow;
