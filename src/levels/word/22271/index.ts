import {
  bump,
  cutTo,
  effect,
  hide,
  loop,
  MIRRORED,
  moveBy,
  play,
  type ReplyDuelOptions,
  say,
  show,
} from '../../../common/word/index.ts';

/** The screen shows what he reads wrongly; with each round the jar's lid turns a little by itself. */
export default {
  score: MIRRORED,
  opening: [say('0')],
  looks: { boy: '0123012301', girl: '0120312031' },
  before: (step) => [hide(`sign${step - 1}`), show(`sign${step}`, 0.2), bump(`sign${step}`)],
  right: [effect('boing'), moveBy('jar', { x: -7, angle: 18 }, 0.4), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: [effect('boing'), moveBy('jar', { x: 7, angle: -18 }, 0.4), play('girl', 'hit'), loop('girl', 'idle')],
  won: [effect('pop'), cutTo('orbit')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
