import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4380, type: [4], tag: 'horror', newtips: true } satisfies LevelRow;
