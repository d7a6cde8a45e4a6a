import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3430, tag: 'hot', newtips: true } satisfies LevelRow;
