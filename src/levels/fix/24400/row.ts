import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2810, newtips: true } satisfies LevelRow;
