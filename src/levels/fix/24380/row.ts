import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2710, tag: 'horror', newtips: true } satisfies LevelRow;
