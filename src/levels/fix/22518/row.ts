import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3930, tag: 'new', newtips: true } satisfies LevelRow;
