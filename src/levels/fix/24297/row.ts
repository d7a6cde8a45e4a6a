import type { LevelRow } from '../../../common/contract.ts';

export default { place: 370, tag: 'new', newtips: true } satisfies LevelRow;
