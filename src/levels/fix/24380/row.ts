import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1510, tag: 'horror', newtips: true } satisfies LevelRow;
