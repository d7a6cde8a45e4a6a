import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1950, tag: 'new', newtips: true } satisfies LevelRow;
