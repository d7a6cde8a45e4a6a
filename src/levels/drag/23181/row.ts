import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1460, tag: 'new', newtips: true } satisfies LevelRow;
