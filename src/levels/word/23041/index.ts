import {
  bump,
  cutTo,
  effect,
  fill,
  hide,
  loop,
  moveBy,
  play,
  type ReplyDuelOptions,
  type Step,
  shake,
  show,
  strike,
  together,
  wear,
} from '../../../common/word/index.ts';

/** Her eyes open by a finger; her toes have been awake for a while. */
const opens = (by: number): Step =>
  together(moveBy('lidTop', { y: by }, 0.4, 'backOut'), moveBy('lidFoot', { y: -by * 0.7 }, 0.4, 'backOut'));

/** Only what is meant for her wakes her up, and her own feet. */
export default {
  score: fill(11, '清醒值'),
  before: (step) => [
    ...(step > 1 ? [show(`wish${step - 1}`, 0.3)] : []),
    ...(step === 5 ? [show('message', 0.2), effect('message')] : []),
    ...(step === 6 ? [hide('message')] : []),
  ],
  acts: { 10: { on: 'nvyou', line: 'tickles', insists: true, runs: [wear('nvyou', 'whole', 1), shake('nvyou')] } },
  right: ({ step }) => [
    effect('heart'),
    wear('nvyou', 'whole', 1),
    bump('nvyou'),
    opens(16),
    ...(step < 11 ? [play('boy', 'hit'), loop('boy', 'idle')] : []),
  ],
  wrong: [wear('nvyou', 'whole', 2), strike('girl', 'stamp', 'thunder')],
  won: [opens(420), cutTo('ward'), effect('bonk')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
