import type { LevelRow } from '../../../common/contract.ts';

export default { place: 420, type: [5], tag: 'horror', newtips: true } satisfies LevelRow;
