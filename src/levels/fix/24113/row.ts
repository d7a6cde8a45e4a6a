import type { LevelRow } from '../../../common/contract.ts';

export default { place: 560, tag: 'horror', newtips: true } satisfies LevelRow;
