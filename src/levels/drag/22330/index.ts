import { effect, hide, moveBy, moveTo, pause, type StripOptions, show, together } from '../../../common/drag/index.ts';

/** Who gets a bowl, table by table. */
export const TABLES = [
  [10, 11, 6, 1],
  [9, 4, 8, 7],
  [2, 5, 3, 16],
] as const;

/** At home the one who washes up comes first. One asks for an egg, and everybody gets one; the sponge has the evening off. */
export default {
  initShowNodeList: ['10'],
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
    hide('bg/10'),
    show(['rest', 'sponge']),
    effect('swoosh'),
    moveTo('sponge', { x: 420, y: 470, angle: 500 }, 0.7),
  ],
} satisfies StripOptions;
