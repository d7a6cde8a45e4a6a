import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4010, tag: 'hot', newtips: true } satisfies LevelRow;
