import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3450, tag: 'hot', newtips: true } satisfies LevelRow;
