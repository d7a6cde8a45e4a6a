import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4250, tag: 'horror', newtips: true } satisfies LevelRow;
