import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3770, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
