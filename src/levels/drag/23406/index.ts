import { bump, cutTo, effect, hide, moveBy, moveTo, type PileOptions, pause } from '../../../common/drag/index.ts';

/** One thing saved, and the cloud is one field further, with its shadow before it. */
const nearer = [moveBy('cloud', { y: -3, scaleX: 0.045, scaleY: 0.045 }, 0.6), moveBy('shadow', { y: -20 }, 0.6)];

/** Whose is it? Five neighbours wait in the barn, and one sees from each what is missing. The cloud comes down the road like a bus; then it drives on. */
export default {
  deals: 'open',
  AllTime: 600,
  groups: {
    wife: [15, 12, 7],
    granny: [8, 3, 4],
    teacher: [13, 9, 10],
    cook: [5, 2, 14],
    farmer: [1, 6, 11],
  },
  // Mat and pillow have to be pulled out from under uncle before he is carried; granny has no hand free before she sits, the teacher's bare feet come before his art, and nobody gets a sausage past the dog.
  needs: { 12: [7], 15: [12], 3: [4], 8: [4], 5: [13], 10: [9] },
  runs: {
    ...Object.fromEntries(Array.from({ length: 15 }, (_, i) => [i + 1, nearer])),
    7: [effect('swipe'), bump('bg/15'), ...nearer],
    12: [effect('swipe'), bump('bg/15'), ...nearer],
    3: [effect('cat'), moveTo('kitty', { x: -16, y: 112 }, 0.4, 'bounceOut'), ...nearer],
  },
  closing: [effect('door'), hide(['cloud', 'shadow'], 0.3), pause(0.2), cutTo('yard')],
} satisfies PileOptions;
