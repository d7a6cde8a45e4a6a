import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1890, tag: 'new', newtips: true } satisfies LevelRow;
