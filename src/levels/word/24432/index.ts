import { bump, cutTo, effect, hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** One more lap with each question, and one more black ring on the road. The policeman has lost his voice, so he writes. */
export default {
  looks: { guan: '01123344', nv: '01020313' },
  before: (step) => [
    effect(step > 1 ? 'engine' : 'brake'),
    bump('cabin'),
    ...(step > 1 ? [hide(`says${step - 1}`), show([`ring${step - 1}`, `lap${step - 1}`], 0.2)] : []),
    show(`says${step}`),
    bump(`says${step}`),
  ],
  acts: { 8: { on: 'wheel', line: 'e8', way: 40, either: true, insists: true, runs: [effect('brake')] } },
  right: [strike('nan', 'sign', 'brake')],
  wrong: [strike('nv', 'sign', 'brake')],
  won: [effect('brake'), cutTo('island')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
