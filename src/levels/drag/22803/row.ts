import type { LevelRow } from '../../../common/contract.ts';

export default { place: 980, tag: 'hot', newtips: true } satisfies LevelRow;
