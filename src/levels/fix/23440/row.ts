import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3390, tag: 'new', newtips: true } satisfies LevelRow;
