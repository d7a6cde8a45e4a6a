import { effect, loop, moveBy, pause, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The man on duty stamps the loser on the nose, and the border of the seasons moves. */
export default {
  opening: [pause(1)],
  looks: { laotou: '001010332' },
  right: ({ rights }) => [moveBy('spring', { x: -44 }, 0.4), show(`flower${rights}`, 0.2), strike('laotou', 'stamp')],
  wrong: [moveBy('spring', { x: 44 }, 0.4), strike('nv', 'stamp')],
  won: [show('buds'), effect('magic'), loop('nv', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
