import type { LevelRow } from '../../../common/contract.ts';

export default { place: 340, tag: 'new', newtips: true } satisfies LevelRow;
