import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1810, newtips: true } satisfies LevelRow;
