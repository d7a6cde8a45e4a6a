import { change, cutTo, type PileOptions } from '../../../common/drag/index.ts';
import { TURNS } from './turns.ts';

/**
 * Everybody gets up at once, and only the sand remembers who lay where. The boss has stayed, in the largest hollow, where he does not
 * belong. In the end that one is left, and a rock that has an eye.
 */
export default {
  deals: 'all',
  heap: 0.8,
  around: [3],
  // In the middle of a hollow that is four times his size.
  opening: [
    change('bg/3', (boss) => {
      Object.assign(boss, { x: -46, y: 116, angle: 78, scale: Number(boss.data.scale) });
    }),
  ],
  rules: [{ on: 'rock', do: 'drop', onto: 'largest', done: 'guest', needs: Object.keys(TURNS), runs: [] }],
  closing: [cutTo('evening')],
} satisfies PileOptions;
