import type { LevelRow } from '../../../common/contract.ts';

export default { place: 970, tag: 'new', newtips: true } satisfies LevelRow;
