import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3850, tag: 'hot', newtips: true } satisfies LevelRow;
