import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1440, type: [2], tag: 'hot', newtips: true } satisfies LevelRow;
