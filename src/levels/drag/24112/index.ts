import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/** An expedition has an order, and each thing in the hall shows what it waits for: bare feet, a duck in ice, a cloud round the lamp. What melts the ice comes after the sledge. */
export default {
  needs: { 1: [3], 3: [2], 6: [10], 7: [5], 8: [4], 9: [1, 2, 3, 4, 5, 6, 7, 8, 10], 10: [3] },
  closing: [effect('splash'), cutTo('base')],
  runs: {
    1: [effect('zip')],
    2: [effect('steps')],
    3: [effect('dog')],
    4: [effect('wind')],
    5: [effect('knock')],
    6: [effect('duck')],
    7: [effect('click')],
    8: [effect('magic')],
    9: [effect('tada')],
    10: [effect('train')],
  },
} satisfies TokenOptions;
