import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3910, tag: 'new', newtips: true } satisfies LevelRow;
