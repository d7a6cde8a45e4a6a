import {
  bump,
  effect,
  hearts,
  hide,
  land,
  loop,
  pause,
  type ReplyDuelOptions,
  say,
  show,
  strike,
  tapped,
  wear,
} from '../../../common/word/index.ts';

/** What he puts on after each question: a pot, soot on his brows, a pose, a mop, a broom and the curtain. */
const OUTFIT = ['pot', 'brows', 'leftArm', 'beard', 'rightArm', 'body'];

/**
 * The other guard shows the pose for a while; then the snow hides him, until somebody uses the broom as a broom. Who is
 * off duty eats a bowl a question.
 */
export default {
  score: hearts(3),
  opening: [
    tapped('startArea'),
    hide('startArea', 0.2),
    say('look'),
    pause(4),
    effect('swipe'),
    show('snow', 0.4),
    wear('guard', 'ice', 1),
    say('gone'),
  ],
  acts: {
    6: { on: 'snow', line: 'e6', way: 60, either: true, insists: true, runs: [effect('sweep'), hide('snow', 0.3)] },
  },
  right: ({ step }) => [effect('right'), wear('boy', OUTFIT[step - 1] ?? '', 1), land(`bowl${step}`), bump('boy')],
  wrong: ({ wrongs }) => [land(`dog${wrongs}`, 'dog'), strike('boy')],
  won: [wear('boy', 'head', 1), effect('steps'), show('second', 0.2)],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
