import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1260, tag: 'new', newtips: true } satisfies LevelRow;
