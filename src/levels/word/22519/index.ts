import {
  cutTo,
  effect,
  hide,
  loop,
  MIRRORED,
  pause,
  play,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** In the end he only wants a quilt. Each round won brings a quilt in; each one lost, a flash. */
export default {
  opening: [pause(1)],
  score: MIRRORED,
  before: { 7: [show('upstairs', 0.3)] },
  acts: { 9: { on: 'quilt9', line: 'e9', insists: true, runs: [hide('quilt9'), effect('cloth'), show('wrap', 0.2)] } },
  right: ({ rights }) => [effect('cloth'), hide(`quilt${rights}`, 0.3), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: [strike('girl', 'bolt', 'zap')],
  won: [cutTo('nap')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
