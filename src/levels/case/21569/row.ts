import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3720, tag: 'hot', newtips: true } satisfies LevelRow;
