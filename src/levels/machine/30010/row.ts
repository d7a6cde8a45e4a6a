import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2150, tag: 'new', newtips: true } satisfies LevelRow;
