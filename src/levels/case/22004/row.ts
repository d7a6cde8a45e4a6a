import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4060, tag: 'new', newtips: true } satisfies LevelRow;
