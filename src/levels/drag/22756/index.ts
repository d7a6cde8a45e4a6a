import { cutTo, effect, type PileOptions, pause, remark } from '../../../common/drag/index.ts';

/** He has put everything back, but in the dark. What is worth looking at in the end is he. */
export default {
  deals: 'open',
  outside: -404,
  dis: 72,
  rules: [{ on: 'thief', again: true, runs: [remark('thief')] }],
  closing: [effect('ghost'), pause(0.3), cutTo('honour')],
} satisfies PileOptions;
