import type { LevelRow } from '../../../common/contract.ts';

export default { place: 520, tag: 'hot', newtips: true } satisfies LevelRow;
