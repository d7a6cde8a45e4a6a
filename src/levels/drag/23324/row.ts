import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4120, tag: 'hot', newtips: true } satisfies LevelRow;
