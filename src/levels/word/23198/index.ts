import {
  cutTo,
  loop,
  moveTo,
  pause,
  type ReplyDuelOptions,
  say,
  show,
  spot,
  strike,
  together,
  wear,
} from '../../../common/word/index.ts';

/** Those on the bench want to warn her, and come a little nearer with every question. */
const nearer = (who: string, at: number, foot: number, step: number) => {
  const [x, y] = spot(at, foot + (step - 1) * 7);
  return moveTo(who, { x, y, scale: 0.72 + (step - 1) * 0.02 }, 0.4);
};

/** The barber has two answers only; each wrong reply leaves a lock under the mirror. What was really cut is put on show. */
export default {
  before: (step) => [together(nearer('bench', 282, 528, step), nearer('stool', 560, 576, step))],
  acts: { 10: { on: 'shears', line: 'e10', insists: true, runs: [wear('boy', 'whole', 10)] } },
  right: [say('yes'), loop('girl', 'cheer'), pause(0.6), loop('girl', 'idle')],
  wrong: ({ wrongs }) => [say('no'), show(`lock${wrongs}`), strike('girl', 'scissors', 'cut')],
  won: [cutTo('museum')],
  lost: [wear('girl', 'whole', 10), loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
