import { cutTo, type DressOptions, effect, remark } from '../../../common/drag/index.ts';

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
    leftHand: [16, 18],
    rightHand: [16, 19],
    feet: [17],
  },
  // From the skin outward; no painted face goes through a collar, nobody bends down under a crown or finds her feet
  // below a long robe, and long sleeves hold no pencil.
  needs: {
    1: [15],
    2: [1],
    3: [1],
    4: [1],
    12: [1],
    6: [12],
    7: [12, 17],
    8: [7],
    9: [7],
    13: [15, 17],
    14: [13],
    11: [13],
    16: [13, 2, 3],
    18: [16],
    19: [16],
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
  // Who is drawn toward the stage, or has her broom taken away, says something to it.
  rules: ['aunt', 'broom', 'drape'].map((on) => ({ on, do: 'pull', again: true, runs: [remark(on)] })),
  closing: [effect('applause'), cutTo('end')],
  waits: true,
  above: true,
  touchMoveOffset: 0,
  deductTime: 0,
} satisfies DressOptions;
