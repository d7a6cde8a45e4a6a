import {
  effect,
  hearts,
  hide,
  loop,
  pause,
  play,
  type ReplyDuelOptions,
  say,
  show,
  strike,
} from '../../../common/word/index.ts';

/** The other guard shows the pose for a while; then the snow hides him. */
export default {
  score: hearts(3),
  opening: [say('look'), pause(5), effect('swipe'), show('snow', 0.4), say('gone')],
  right: [effect('right'), play('boy', 'talk'), loop('boy', 'idle')],
  wrong: [effect('dog'), strike('boy')],
  won: [hide('snow', 0.4), show('bowls'), loop('guard', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
