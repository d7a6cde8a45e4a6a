import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1330, tag: 'horror', newtips: true } satisfies LevelRow;
