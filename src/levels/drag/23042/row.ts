import type { LevelRow } from '../../../common/contract.ts';

export default { place: 670, tag: 'hot', newtips: true } satisfies LevelRow;
