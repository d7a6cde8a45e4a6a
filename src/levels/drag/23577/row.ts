import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3930, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
