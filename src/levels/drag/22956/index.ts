import { cutTo, type PileOptions } from '../../../common/drag/index.ts';
import { TURNS } from './turns.ts';

/** Everybody gets up at once, and only the sand remembers who lay where. One hollow is left then, and a rock that has an eye. */
export default {
  deals: 'all',
  heap: 0.62,
  rules: [{ on: 'rock', do: 'drop', onto: 'largest', done: 'guest', needs: Object.keys(TURNS), runs: [] }],
  closing: [cutTo('evening')],
} satisfies PileOptions;
