import { cutTo, type DressOptions, effect } from '../../../common/drag/index.ts';

/** Nineteen pieces and a lamp; her own hair and the apron go when their time has come. */
export default {
  wears: {
    face: [1, 2, 3, 4],
    hair: [6, 7, 8, 12],
    ears: [9, 10],
    neck: [5],
    shoulders: [14],
    waist: [11],
    body: [13, 15],
    leftHand: [16, 19],
    rightHand: [16, 18],
    feet: [17],
  },
  hides: { 12: '39', 15: '34' },
  lamp: '35',
  runs: {
    4: [effect('pop')],
    6: [effect('twinkle')],
    7: [effect('tada')],
    9: [effect('twinkle')],
    10: [effect('twinkle')],
    13: [effect('cloth')],
    14: [effect('cloth')],
    15: [effect('cloth')],
    16: [effect('swoosh')],
    17: [effect('steps')],
    18: [effect('breeze')],
    19: [effect('cloth')],
  },
  closing: [effect('applause'), cutTo('end')],
  waits: true,
  above: true,
  touchMoveOffset: 0,
  deductTime: 0,
} satisfies DressOptions;
