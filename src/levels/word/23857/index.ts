import { bump, effect, loop, play, type ReplyDuelOptions, say, strike } from '../../../common/word/index.ts';

/** Before each question one of the plants whispers. */
const whispers = (step: number) => [bump(step % 2 ? 'right' : 'left'), say(`w${step}`)];

export default {
  before: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9].map((step) => [step, whispers(step)])),
  right: [effect('heart'), play('nan', 'hit'), loop('nan', 'idle')],
  wrong: [strike('nv', 'sugar', 'pop')],
  won: [loop('nan', 'cheer'), loop('nv', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
