import {
  change,
  cutTo,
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
  const [x, y] = spot(at + (place % 2) * 40, 700 - place * 24);
  return [change(`guest${step}`, (node) => node.setPosition(x, y)), show(`guest${step}`, 0.2), effect('steps')];
};

export default {
  score: MIRRORED,
  looks: { boy: '01234567' },
  right: ({ step, rights }) => [...queues(step, rights, 516), strike('girl', 'sock', 'coin')],
  wrong: ({ step, wrongs }) => [...queues(step, wrongs, 600), strike('boy', 'slipper', 'slap')],
  // One of them fits him.
  won: [cutTo('ball')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
