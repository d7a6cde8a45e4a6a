import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3890, tag: 'new', newtips: true } satisfies LevelRow;
