import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1070, tag: 'hot', newtips: true } satisfies LevelRow;
