import {
  change,
  effect,
  hide,
  loop,
  MIRRORED,
  moveTo,
  type ReplyDuelOptions,
  show,
  spot,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Who rhymes better has the next customer, and a growing queue. */
const queues = (step: number, place: number, at: number) => {
  const [x, y] = spot(at + (place % 2) * 40, 700 - place * 18);
  return [change(`guest${step}`, (node) => node.setPosition(x, y)), show(`guest${step}`, 0.2), effect('steps')];
};

const place = (across: number, down: number) => {
  const [x, y] = spot(across, down);
  return { x, y };
};

export default {
  score: MIRRORED,
  right: ({ step, rights }) => [...queues(step, rights, 556), strike('girl', 'sock', 'coin')],
  wrong: ({ step, wrongs }) => [...queues(step, wrongs, 630), strike('boy', 'slipper', 'slap')],
  // One of them fits him, and the lane stands on one leg behind him.
  won: [
    hide(['boy', 'stall1', 'stall2']),
    ...[1, 2, 3, 4, 5, 6, 7, 8].map((i) => moveTo(`guest${i}`, place(650 + (i % 4) * 50, 560 + (i % 3) * 34), 0)),
    moveTo('girl', place(262, 640), 0),
    wear('girl', 'whole', 4),
    show(['seat', 'duan', 'prince']),
  ],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
