import type { LevelRow } from '../../../common/contract.ts';

export default { place: 880, tag: 'hot', newtips: true } satisfies LevelRow;
