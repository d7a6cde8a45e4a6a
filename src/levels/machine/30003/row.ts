import type { LevelRow } from '../../../common/contract.ts';

export default { place: 830, tag: 'horror', newtips: true } satisfies LevelRow;
