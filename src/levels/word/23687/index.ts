import {
  bump,
  cutTo,
  effect,
  hide,
  moveBy,
  pause,
  type ReplyDuelOptions,
  type Step,
  show,
  strike,
} from '../../../common/word/index.ts';

/** For every verdict he needs a fresh sample of both. */
const tasted = (step: number): Step => show([`bowl${step * 2 - 1}`, `bowl${step * 2}`]);

/** In the end the fog rises over everything, and when it has gone each of the two stands behind the other's pot. */
export default {
  opening: [pause(0.2)],
  looks: { laotou: '001012113', nv: '001101122', panguan: '000111222' },
  before: (step) => [...(step > 1 ? [hide(`comes${step - 1}`)] : []), show(`comes${step}`, 0.4), bump(`comes${step}`)],
  right: ({ step }) => [tasted(step), ...(step < 9 ? [strike('laotou', 'ladle')] : [])],
  wrong: ({ step }) => [tasted(step), strike('nv', 'ladle')],
  won: [moveBy('fog', { y: 680 }, 0.5), cutTo('stalls'), effect('drink')],
  lost: [bump('nv')],
} satisfies ReplyDuelOptions;
