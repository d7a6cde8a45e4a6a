import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2930, type: [2], tag: 'horror', newtips: true } satisfies LevelRow;
