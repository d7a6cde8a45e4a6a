import type { LevelRow } from '../../../common/contract.ts';

export default { place: 140, tag: 'new', newtips: true } satisfies LevelRow;
