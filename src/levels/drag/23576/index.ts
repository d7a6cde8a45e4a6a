import { cutTo, effect, hide, remark, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** The shopkeeper lays out what he has; which part of the saucer could that be? */
  asks: [18, 27, 19, 24, 25, 16, 17, 22, 23, 26, 21, 15],
  /** Two wares are sold out: one simmers beside the shop, one stands in the maize. */
  needs: { 15: ['lid'], 16: ['fork'] },
  rules: [
    {
      on: 'simmers',
      seen: ['ask15'],
      done: 'lid',
      uses: true,
      runs: [swap('pot', 'open'), effect('toggle'), show('found'), remark('lid')],
    },
    {
      on: 'scarecrow',
      seen: ['ask16'],
      done: 'fork',
      uses: true,
      runs: [effect('creak'), hide('scarecrow'), show('found16'), remark('fork')],
    },
    { on: 'scarecrow', again: true, runs: [remark('scarecrow')] },
    { on: 'simmers', again: true, runs: [remark('pot')] },
  ],
  finger: true,
  // The hatch was on somebody's soup.
  closing: [cutTo('away'), effect('magic')],
  runs: {
    15: [hide('found'), effect('till')],
    16: [hide('found16'), effect('creak')],
    17: [effect('knock')],
    18: [effect('zap')],
    19: [effect('wind')],
    21: [effect('tick')],
    22: [effect('doorbell')],
    23: [effect('page')],
    24: [effect('fire')],
    25: [effect('toggle')],
    26: [effect('tada')],
    27: [effect('rip')],
  },
} satisfies TokenOptions;
