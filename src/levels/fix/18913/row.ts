import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2720, tag: 'hot', newtips: true } satisfies LevelRow;
