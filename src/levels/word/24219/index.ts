import {
  change,
  effect,
  loop,
  MIRRORED,
  type ReplyDuelOptions,
  show,
  spot,
  strike,
} from '../../../common/word/index.ts';

/** Who rhymes better has the next customer, and a growing queue. */
const queues = (step: number, place: number, at: number) => {
  const [x, y] = spot(at + (place % 2) * 44, 566 + Math.floor((place - 1) / 2) * 36);
  return [change(`guest${step}`, (node) => node.setPosition(x, y)), show(`guest${step}`, 0.2), effect('steps')];
};

export default {
  score: MIRRORED,
  right: ({ step, rights }) => [...queues(step, rights, 412), strike('girl', 'sock', 'coin')],
  wrong: ({ step, wrongs }) => [...queues(step, wrongs, 536), strike('boy', 'slipper', 'slap')],
  won: [show('duan'), loop('boy', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
