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

/** Who rhymes better has the next customer, and a queue that grows into the night. */
const queues = (step: number, place: number, [from, way]: readonly [from: number, way: number]) => {
  const near = 0.88 ** (place - 1);
  const [x, y] = spot(from + way * (1 - near), 532 + 176 * near);
  const stand = change(`guest${step}`, (node) => {
    node.setPosition(x, y);
    node.scale = near;
  });
  return [stand, show(`guest${step}`, 0.2), effect('steps')];
};

export default {
  score: MIRRORED,
  looks: { boy: '01234567' },
  right: ({ step, rights }) => [...queues(step, rights, [530, 290]), strike('girl', 'sock', 'coin')],
  wrong: ({ step, wrongs }) => [...queues(step, wrongs, [812, -60]), strike('boy', 'slipper', 'slap')],
  // One of them fits him.
  won: [cutTo('ball')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
