import type { LevelRow } from '../../../common/contract.ts';

export default { place: 480, tag: 'hot', newtips: true } satisfies LevelRow;
