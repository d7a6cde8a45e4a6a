import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1320, tag: 'horror', newtips: true } satisfies LevelRow;
