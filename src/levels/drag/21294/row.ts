import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4280, tag: 'new', newtips: true } satisfies LevelRow;
