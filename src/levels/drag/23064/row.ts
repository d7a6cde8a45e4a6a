import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1830, tag: 'new', newtips: true } satisfies LevelRow;
