import { effect, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The man on duty stamps the loser on the nose. */
export default {
  right: ({ rights }) => [show(`flower${rights}`, 0.3), strike('laotou', 'stamp')],
  wrong: [strike('nv', 'stamp')],
  won: [show('buds'), effect('magic'), loop('nv', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
