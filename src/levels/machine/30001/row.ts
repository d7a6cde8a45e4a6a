import type { LevelRow } from '../../../common/contract.ts';

export default { place: 720, tag: 'new', newtips: true } satisfies LevelRow;
