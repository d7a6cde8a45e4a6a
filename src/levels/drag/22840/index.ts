import {
  bump,
  change,
  cutTo,
  effect,
  hide,
  moveTo,
  pause,
  type StripOptions,
  show,
} from '../../../common/drag/index.ts';
import { STANDS } from './stands.ts';

/** Everybody moves the same chariot somewhere else. */
const advise = (id: number) => [
  moveTo('chariot', { x: 24 + ((id * 47) % 70) - 35 }, 0.35, 'backOut'),
  // With the last of them one begins to wonder.
  change('hurry', (bubble) => {
    const there = bubble.parent?.child('bg');
    bubble.active = STANDS.every(([one]) => there?.child(String(one))?.active);
  }),
];

/** 程爷爷 sits at the board. Thirteen know the right move; that nobody sits behind the paper is for the player to find out. */
export default {
  initShowNodeList: ['5'],
  // Four stand beside what somebody else has dropped, and swear that it is theirs.
  sits: { 12: [7], 3: [4], 11: [13], 14: [9] },
  waits: true,
  touchMoveOffset: 0,
  AllTime: 240,
  deductTime: 10,
  rules: [{ on: 'news', done: 'seen', needs: STANDS.map(([id]) => String(id)) }],
  // They are touched from head to foot, and not just at the middle.
  opening: ['7', '4', '13', '9'].map((id) =>
    change(`sits${id}`, (one) => {
      one.touchArea = [
        { x: -56, y: -56 },
        { x: 56, y: -56 },
        { x: 56, y: 140 },
        { x: -56, y: 140 },
      ];
    }),
  ),
  closing: [
    hide('hurry'),
    moveTo('news', { y: -230 }, 0.3),
    effect('page'),
    hide('news'),
    hide('thinks'),
    show('letter'),
    bump('letter'),
    pause(0.4),
    cutTo('dusk'),
  ],
  runs: Object.fromEntries(STANDS.map(([id]) => [id, advise(id)])),
} satisfies StripOptions;
