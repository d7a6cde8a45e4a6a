import {
  effect,
  hearts,
  hide,
  land,
  loop,
  pause,
  play,
  type ReplyDuelOptions,
  say,
  show,
  strike,
  tapped,
  wear,
} from '../../../common/word/index.ts';

/** What he puts on after each question: a pot, soot on his brows, a pose, a mop and the curtain. */
const OUTFIT = ['pot', 'brows', 'leftArm', 'rightArm', 'beard', 'body'];

/** The other guard shows the pose for a while; then the snow hides him. */
export default {
  score: hearts(3),
  opening: [
    tapped('startArea'),
    hide('startArea', 0.2),
    say('look'),
    pause(5),
    effect('swipe'),
    show('snow', 0.4),
    say('gone'),
  ],
  right: ({ step }) => [
    effect('right'),
    wear('boy', OUTFIT[step - 1] ?? '', 1),
    play('boy', 'talk'),
    loop('boy', 'idle'),
  ],
  wrong: ({ wrongs }) => [land(`dog${wrongs}`, 'dog'), strike('boy')],
  won: [hide('snow', 0.4), show('bowls'), loop('guard', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
