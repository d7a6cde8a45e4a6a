import { effect, hearts, loop, moveBy, play, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Three pegs hold the line; a wrong verse costs one. */
export default {
  score: hearts(3),
  right: [effect('bird'), moveBy('sock', { x: 16 }, 0.4), play('nv1', 'hit'), loop('nv1', 'idle')],
  wrong: [strike('nv2', 'peg', 'pop')],
  won: [show('sock2'), loop('nv1', 'cheer'), loop('nv2', 'cheer')],
  lost: [loop('nv2', 'sulk')],
} satisfies ReplyDuelOptions;
