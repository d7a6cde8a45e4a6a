import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1030, tag: 'new', newtips: true } satisfies LevelRow;
