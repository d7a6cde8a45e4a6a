import type { LevelRow } from '../../../common/contract.ts';

export default { place: 280, tag: 'hot', newtips: true } satisfies LevelRow;
