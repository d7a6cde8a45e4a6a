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

/** The screen shows what he reads wrongly, but for twice: 8 stays 8, and the jar does point at him until it is turned. */
export default {
  score: MIRRORED,
  opening: [say('0')],
  looks: { boy: '0123012301', girl: '0120312031' },
  before: (step) => [hide(`sign${step - 1}`), show(`sign${step}`, 0.2), bump(`sign${step}`)],
  acts: { 10: { on: 'jar', line: 'e10', insists: true, runs: [effect('swoosh'), moveBy('jar', { angle: 180 }, 0.5)] } },
  right: [effect('boing'), moveBy('jar', { x: -7 }, 0.4), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: [effect('boing'), moveBy('jar', { x: 7 }, 0.4), play('girl', 'hit'), loop('girl', 'idle')],
  won: [effect('pop'), cutTo('orbit')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
