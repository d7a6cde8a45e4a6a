import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3120, tag: 'horror', newtips: true } satisfies LevelRow;
