import { cutTo, effect, type PileOptions, pause, remark } from '../../../common/drag/index.ts';
import { PLACES } from './case.ts';

/** He has put everything back, but in the dark. One plinth is left then, and what is worth looking at in the end is he. */
export default {
  deals: 'open',
  outside: -404,
  dis: 72,
  rules: [
    { on: 'thief', again: true, runs: [remark('thief')] },
    { on: 'thief', do: 'drop', onto: 'seat', done: 'honoured', needs: PLACES.map(([id]) => String(id)), runs: [] },
  ],
  closing: [effect('ghost'), pause(0.3), cutTo('honour')],
} satisfies PileOptions;
