import {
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

/** Nobody is struck out here: whoever loses drifts a little, and so does the jar. */
export default {
  score: MIRRORED,
  opening: [say('0')],
  before: {
    4: [moveBy('boy', { angle: 16, y: 14 }, 0.4)],
    6: [moveBy('girl', { angle: 170, y: 300 }, 0.7)],
    7: [moveBy('girl', { angle: 190, y: -300 }, 0.7)],
    9: [moveBy('boy', { angle: -16, y: -14 }, 0.4)],
  },
  right: [effect('boing'), moveBy('jar', { x: -14, angle: 40 }, 0.4), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: [effect('boing'), moveBy('jar', { x: 14, angle: -40 }, 0.4), play('girl', 'hit'), loop('girl', 'idle')],
  won: [hide('jar'), show('drops'), effect('pop'), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
