import type { LevelRow } from '../../../common/contract.ts';

export default { place: 940, tag: 'new', newtips: true } satisfies LevelRow;
