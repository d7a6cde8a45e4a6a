import { cutTo, effect, hide, hit, say, show, type TokenOptions } from '../../../common/drag/index.ts';

/**
 * Half of what he needs takes a hand, and both of his hold the bridge. Who could hold it for him? Anybody: even the cat.
 */
/** On either fist, or anywhere at the beam. */
const relief = {
  on: 'cat',
  do: 'drop',
  uses: true,
  done: 'held',
  runs: [hide(['cat', 'arms']), show(['free', 'bearer']), effect('cat'), say('held')],
} as const;

export default {
  /** What is large in town is small in his house. */
  wants: {
    1: 'zhou',
    2: 'gang',
    3: 'chuan',
    4: 'gai',
    5: 'cao',
    6: 'pa',
    7: 'zhong',
    8: 'guo',
    9: 'tan',
    10: 'gui',
    11: 'deng',
    12: 'tang',
    13: 'peng',
    14: 'gan',
  },
  needs: { 1: ['held'], 2: ['held'], 6: ['held'], 8: ['held'], 12: ['held'], 13: ['held'], 14: ['held'] },
  rules: [
    { onto: 'fist', ...relief },
    { onto: 'fist2', ...relief },
    { onto: 'beam', hit: hit.finger, ...relief },
  ],
  closing: [effect('horn'), cutTo('gap')],
  runs: {
    1: [effect('sweep')],
    2: [effect('splash')],
    3: [effect('splash')],
    4: [effect('bonk')],
    5: [effect('breeze')],
    6: [effect('creak')],
    7: [effect('clock')],
    8: [effect('zap')],
    9: [effect('cloth')],
    10: [effect('bonk')],
    11: [effect('toggle')],
    12: [effect('splash')],
    13: [effect('applause')],
    14: [effect('cloth')],
  },
} satisfies TokenOptions;
