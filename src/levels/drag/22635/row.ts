import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2730, tag: 'horror', newtips: true } satisfies LevelRow;
