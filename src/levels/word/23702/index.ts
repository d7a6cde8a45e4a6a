import { bump, cutTo, effect, hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** What stands on either sill is seen before he speaks: only what is true of both is safe. In round 3 they hold it. In the end he tucks the telephones
 * in, mouth to ear, and goes for a sweet potato. */
export default {
  looks: { nan: '01201203', nv1: '02310201', nv2: '10321121' },
  before: (step) => [
    ...(step > 1 && step !== 4 ? [hide([`left${step - 1}`, `right${step - 1}`])] : []),
    ...(step === 3 ? [] : [show([`left${step}`, `right${step}`], 0.2), bump(`left${step}`), bump(`right${step}`)]),
  ],
  acts: { 8: { on: 'stall', line: 'treat', insists: true, runs: [bump('oven'), bump('seller')] } },
  right: [effect('heart'), bump('nv1'), bump('nv2')],
  wrong: [strike('nan', 'shouji', 'phone')],
  won: [cutTo('evening')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
