import { change, cutTo, type DressOptions, effect } from '../../../common/drag/index.ts';

/** With every third thing of hers mother is ten years younger, and her daughter's face shows it. */
const ages = change(['mother', 'daughter'], (faces) => {
  faces.data.worn = Number(faces.data.worn ?? 0) + 1;
  for (const [i, face] of faces.children.entries()) face.active = i === Math.floor(Number(faces.data.worn) / 3);
});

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
    14: [effect('swipe'), ages],
    15: [effect('twinkle'), ages],
    16: [effect('kiss'), ages],
    17: [effect('cloth'), ages],
    18: [effect('twinkle'), ages],
    20: [effect('swipe'), ages],
    22: [effect('cloth'), ages],
    23: [effect('cloth'), ages],
    24: [effect('jasmine'), ages],
  },
  closing: [effect('camera'), cutTo('younger', 0.15)],
  waits: true,
  above: true,
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
} satisfies DressOptions;
