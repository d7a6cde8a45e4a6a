import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3040, tag: 'new', countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
