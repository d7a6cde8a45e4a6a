import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2020, tag: 'hot', newtips: true } satisfies LevelRow;
