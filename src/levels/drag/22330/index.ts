import { cutTo, effect, moveBy, pause, type StripOptions, show, together } from '../../../common/drag/index.ts';

/** Who gets a bowl, table by table. */
export const TABLES = [
  [10, 11, 6, 1],
  [9, 4, 8, 7],
  [2, 5, 3, 16],
] as const;

/** Each table has a rule of its own: the first gets what it wants, the second what it lacks, the sons-in-law what they dread. The boss has to wait. */
const BOSS = 16;
const others = TABLES.flat().filter((id) => id !== 10 && id !== BOSS);

export default {
  initShowNodeList: ['10'],
  needs: { [BOSS]: others },
  // They sit as they do at work: the boss on the first throne.
  sits: { 11: [16], 6: [2], 1: [5], 9: [3] },
  waits: true,
  touchMoveOffset: 0,
  closing: [
    ...[...TABLES]
      .reverse()
      .flatMap((seats) => [
        show(seats.map((id) => `full${id}`)),
        effect('pop'),
        together(...seats.map((id) => moveBy(`full${id}`, { y: -26 }, 0.16))),
        pause(0.1),
      ]),
    cutTo('throne'),
  ],
} satisfies StripOptions;
