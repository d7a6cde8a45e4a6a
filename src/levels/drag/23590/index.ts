import { cutTo, type DressOptions, effect } from '../../../common/drag/index.ts';

/** The scarf goes with the hair band, the hat with the glasses: together they are one look. */
export default {
  wears: {
    hairThen: [14, 15, 20],
    faceThen: [16, 18],
    chestThen: [17, 22, 23, 24],
    hairNow: [1, 2, 7, 11],
    faceNow: [4, 5, 8],
    chestNow: [3, 6],
  },
  sets: [
    ['8', '11', '12'],
    ['23', '20', '21'],
  ],
  shows: { 14: '19' },
  /** What is pulled over the head comes first. */
  needs: { 2: [3], 6: [3], 7: [3], 11: [3], 17: [22] },
  runs: {
    1: [effect('swipe')],
    2: [effect('pop')],
    3: [effect('cloth')],
    4: [effect('kiss')],
    5: [effect('star')],
    6: [effect('cloth')],
    7: [effect('click')],
    8: [effect('hmm')],
    11: [effect('cloth')],
    14: [effect('swipe')],
    15: [effect('twinkle')],
    16: [effect('kiss')],
    17: [effect('cloth')],
    18: [effect('twinkle')],
    20: [effect('swipe')],
    22: [effect('cloth')],
    23: [effect('cloth')],
    24: [effect('jasmine')],
  },
  closing: [effect('camera'), cutTo('younger', 0.15)],
  waits: true,
  above: true,
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
} satisfies DressOptions;
