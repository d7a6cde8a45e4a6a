import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2390, tag: 'hot', newtips: true } satisfies LevelRow;
