import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3920, tag: 'new', newtips: true } satisfies LevelRow;
