import type { LevelRow } from '../../../common/contract.ts';

export default { place: 480, tag: 'new', newtips: true } satisfies LevelRow;
