import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1590, tag: 'horror', newtips: true } satisfies LevelRow;
