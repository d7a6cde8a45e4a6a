/*
 * Dresses him and then her in list order, which puts down before ring and pants before boots.
 */
import { type Solution, wait } from '../../../common/contract.ts';
import { pull } from '../../../common/level/moves.ts';
import { hers, his } from './index.ts';

/**
 * A wait of 2.4 follows each pull, the last one included.
 */
export default {
  win: [...his.map((id) => pull(id, 'a1')), ...hers.map((id) => pull(id, 'a2'))].flatMap((move) => [move, wait(2.4)]),
} satisfies Solution;
