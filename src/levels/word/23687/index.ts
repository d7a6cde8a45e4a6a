import { bump, effect, hide, loop, pause, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The judge needs a fresh sample for every verdict. In the end each of the two holds a bowl of the other's. */
export default {
  opening: [pause(1)],
  looks: { laotou: '001012113', nv: '001101122', panguan: '000111222' },
  before: (step) => [...(step > 1 ? [hide(`comes${step - 1}`)] : []), show(`comes${step}`, 0.4), bump(`comes${step}`)],
  right: ({ step }) => [show(`bowl${step}`), strike('laotou', 'ladle')],
  wrong: ({ step }) => [show(`bowl${step}`), strike('nv', 'ladle')],
  won: [hide('comes9'), effect('drink'), show(['sweet', 'salty'], 0.3), loop('laotou', 'cheer'), loop('nv', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
