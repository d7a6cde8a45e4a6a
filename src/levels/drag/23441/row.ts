import type { LevelRow } from '../../../common/contract.ts';

export default { place: 750, tag: 'horror', newtips: true } satisfies LevelRow;
