import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3550, tag: 'hot', newtips: true } satisfies LevelRow;
