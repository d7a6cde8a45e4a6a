import type { LevelRow } from '../../../common/contract.ts';

export default { place: 660, tag: 'new', newtips: true } satisfies LevelRow;
