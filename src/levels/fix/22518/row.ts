import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2300, tag: 'new', newtips: true } satisfies LevelRow;
