import type { LevelRow } from '../../../common/contract.ts';

export default { place: 760, tag: 'hot', newtips: true } satisfies LevelRow;
