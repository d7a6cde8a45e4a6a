import { cutTo, effect, hide, moveTo, type PileOptions, remark } from '../../../common/drag/index.ts';

/** The photograph is the plan. A basket and a screw are not on it: who has lost his bed, and what else in this room is crooked? */
export default {
  rules: [{ on: 'asleep', again: true, runs: [remark('asleep')] }],
  // Nothing may ring while somebody is still at work: the bell comes after all that is screwed on.
  needs: { 6: [5], 10: [1], 9: [4, 1, 12, 3, 5, 6, 7, 8, 10, 11] },
  runs: {
    8: [effect('cat')],
    2: [effect('creak'), hide('hole'), moveTo('chair', { angle: 0 }, 0.3, 'backOut')],
  },
  closing: [cutTo('mending')],
} satisfies PileOptions;
