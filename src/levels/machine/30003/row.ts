import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4080, tag: 'horror', newtips: true } satisfies LevelRow;
