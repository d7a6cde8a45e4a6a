import type { LevelRow } from '../../../common/contract.ts';

export default { place: 900, tag: 'horror', newtips: true } satisfies LevelRow;
