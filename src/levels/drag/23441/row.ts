import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2550, tag: 'horror', newtips: true } satisfies LevelRow;
