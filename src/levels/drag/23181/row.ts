import type { LevelRow } from '../../../common/contract.ts';

export default { place: 620, tag: 'new', newtips: true } satisfies LevelRow;
