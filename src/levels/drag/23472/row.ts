import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3580, tag: 'new', newtips: true } satisfies LevelRow;
