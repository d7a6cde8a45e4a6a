import type { LevelRow } from '../../../common/contract.ts';

export default { place: 770, tag: 'new', newtips: true } satisfies LevelRow;
