import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4050, tag: 'new', newtips: true } satisfies LevelRow;
