import type { LevelRow } from '../../../common/contract.ts';

export default { place: 30, tag: 'hot', newtips: true } satisfies LevelRow;
