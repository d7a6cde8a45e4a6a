import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1070, tag: 'new', newtips: true } satisfies LevelRow;
