import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1650, tag: 'horror', newtips: true } satisfies LevelRow;
