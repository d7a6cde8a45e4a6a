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

/** The other guard shows the pose for a while; then the snow hides him. Who is off duty eats a bowl a question. */
export default {
  score: hearts(3),
  opening: [
    tapped('startArea'),
    hide('startArea', 0.2),
    say('look'),
    pause(4),
    effect('swipe'),
    show('snow', 0.4),
    say('gone'),
  ],
  right: ({ step }) => [
    effect('right'),
    wear('boy', OUTFIT[step - 1] ?? '', 1),
    land(`bowl${step}`),
    play('boy', 'talk'),
    loop('boy', 'idle'),
  ],
  wrong: ({ wrongs }) => [land(`dog${wrongs}`, 'dog'), strike('boy')],
  won: [hide('snow', 0.3), wear('boy', 'head', 1), effect('steps'), show('second', 0.2)],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
