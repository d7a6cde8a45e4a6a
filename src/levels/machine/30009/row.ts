import type { LevelRow } from '../../../common/contract.ts';

export default { place: 430, tag: 'hot', newtips: true } satisfies LevelRow;
