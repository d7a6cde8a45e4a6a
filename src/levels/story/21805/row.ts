import type { LevelRow } from '../../../common/contract.ts';

export default { place: 960, type: [2], tag: 'new', newtips: true } satisfies LevelRow;
