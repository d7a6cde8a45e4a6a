import { cutTo, effect, hide, moveTo, type PileOptions, remark } from '../../../common/drag/index.ts';

/** Parts that the boy has given names of his own. */
export const TAGGED = [3, 5, 6, 7, 9, 11];

/** The photograph is the plan. A basket and a screw are not on it, and two parts are not in the box: the boy has found other uses for them. */
export default {
  rules: [{ on: 'asleep', again: true, runs: [remark('asleep')] }],
  // He wears the one as a hat, and the cat the other; she gives it back for her bed.
  around: [7, 9],
  needs: { 6: [5], 10: [1], 9: [8] },
  runs: {
    ...Object.fromEntries(TAGGED.map((id) => [id, [hide(`tag${id}`)]])),
    8: [effect('cat'), moveTo('bg/9', { x: -150, y: 212 }, 0.4, 'bounceOut'), effect('doorbell')],
    2: [effect('creak'), hide('hole'), moveTo('chair', { angle: 0 }, 0.3, 'backOut')],
  },
  closing: [cutTo('mending')],
} satisfies PileOptions;
