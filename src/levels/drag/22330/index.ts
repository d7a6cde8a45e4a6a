import { cutTo, effect, moveBy, pause, type StripOptions, show, together } from '../../../common/drag/index.ts';

/** Who gets a bowl, table by table. */
export const TABLES = [
  [10, 11, 6, 1],
  [9, 4, 8, 7],
  [2, 5, 3, 16],
] as const;

/** At home the one who washes up comes first, and the tables are served from above: nobody listens before somebody has a say. One asks for an egg, and everybody gets one; the gloves have the evening off. */
const [SAY, LISTEN, HUSH] = TABLES;
const after = (later: readonly number[], first: readonly number[]) =>
  Object.fromEntries(later.map((id) => [id, first.filter((one) => one !== 10)]));

export default {
  initShowNodeList: ['10'],
  needs: { ...after(LISTEN, SAY), ...after(HUSH, LISTEN) },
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
