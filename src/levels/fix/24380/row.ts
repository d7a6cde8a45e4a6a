import type { LevelRow } from '../../../common/contract.ts';

export default { place: 920, tag: 'horror', newtips: true } satisfies LevelRow;
