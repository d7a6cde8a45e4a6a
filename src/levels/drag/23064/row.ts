import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1810, tag: 'new', newtips: true } satisfies LevelRow;
