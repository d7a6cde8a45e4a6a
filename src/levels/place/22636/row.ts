import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2760, type: [5], tag: 'new', newtips: true } satisfies LevelRow;
