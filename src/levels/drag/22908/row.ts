import type { LevelRow } from '../../../common/contract.ts';

export default { place: 810, newtips: true } satisfies LevelRow;
