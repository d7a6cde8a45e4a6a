import type { LevelRow } from '../../../common/contract.ts';

export default { place: 700, tag: 'hot', newtips: true } satisfies LevelRow;
