import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2320, tag: 'hot', newtips: true } satisfies LevelRow;
