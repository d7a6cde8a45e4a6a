import {
  aside,
  change,
  effect,
  hide,
  moveTo,
  pause,
  remark,
  show,
  swap,
  type TokenOptions,
} from '../../../common/drag/index.ts';

/** Each thing from the table adds a little to the board; with the third one it holds the floor, too. */
const grow = change('board', (board) => {
  board.scale += 0.03;
  if (board.scale > 1.18) board.tween().to(0.5, { scale: 1.75, y: 0 }).start();
});

/** Drawn money is taken in the drawing alone: on the board, and on all that the board has grown around. */
export default {
  needs: { 3: [7], 1: [3], 5: [3], 9: [3], 2: [1, 5, 9], 4: [1, 5, 9], 6: [1, 5, 9], 8: [1, 5, 9] },
  opening: [pause(0.4), remark('hello'), pause(1.6), show('cash', 0.5)],
  closing: [
    // What stood on the table makes room for what is eaten.
    hide(['cash', 'pan', 'slip', 'projector', 'new_1', 'new_5', 'new_9']),
    aside(show('drawnRoom', 0.3)),
    swap(['boss', 'nuo'], ['drawnBoss', 'drawnNuo']),
    show(['bread', 'mitts'], 0.3),
  ],
  rules: [
    { on: 'part_7', again: true, runs: [remark('roster')] },
    // Between the things on it, it answers for itself.
    { on: 'table', again: true, runs: [remark('wood')] },
  ],
  runs: {
    7: [effect('write'), aside(moveTo('board', { y: 190, scale: 0.86 }, 0.5))],
    3: [effect('waves'), swap('table', 'drawnTable'), aside(moveTo('board', { y: 155, scale: 1.1 }, 0.5))],
    1: [effect('write'), grow],
    5: [effect('pour'), grow],
    9: [effect('waves'), grow],
    6: [effect('brake')],
  },
} satisfies TokenOptions;
