import { bump, effect, loop, moveBy, pause, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** One more sign of spring with each question, and none of them goes back to sleep. The border of the seasons moves with them. */
export default {
  opening: [pause(1)],
  looks: { laotou: '001010332' },
  before: (step) => [show(`sign${step}`, 0.2), bump(`sign${step}`)],
  right: [moveBy('spring', { x: -44 }, 0.4), strike('laotou', 'stamp')],
  wrong: [moveBy('spring', { x: 44 }, 0.4), strike('nv', 'stamp')],
  won: [show('buds'), effect('magic'), loop('nv', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
