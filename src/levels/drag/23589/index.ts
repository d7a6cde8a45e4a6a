import { change, cutTo, effect, moveBy, type RankOptions } from '../../../common/drag/index.ts';

/** Two panes side by side, and what goes on in the heads before them. With every kind thought they move nearer. */
export default {
  places: { 1: [7, 11, 6, 9, 2], 2: [3, 4, 5, 8, 10, 12] },
  needs: { 12: [2, 3, 4, 5, 6, 7, 8, 9, 10, 11] },
  // The last thought is in both heads: she draws it on, across to his pane.
  opening: [
    change('bg/2', ({ children: [, , , , fifth, last] }) => {
      fifth?.setPosition(0, -100);
      last?.setPosition(-140, -82);
    }),
  ],
  runs: {
    2: [moveBy('nuo', { x: 22 }, 0.3)],
    5: [effect('cloth')],
    6: [effect('toggle')],
    8: [effect('drip'), moveBy('xu', { x: -22 }, 0.3)],
    9: [moveBy('nuo', { x: 22 }, 0.3)],
    10: [moveBy('xu', { x: -22 }, 0.3)],
    11: [effect('duck')],
    12: [effect('eat')],
  },
  closing: [cutTo('noodles')],
  isRandomList: true,
  waits: true,
  touchMoveOffset: 0,
  deductTime: 0,
} satisfies RankOptions;
