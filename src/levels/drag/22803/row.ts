import type { LevelRow } from '../../../common/contract.ts';

export default { place: 650, tag: 'hot', newtips: true } satisfies LevelRow;
