import { aside, change, effect, hide, pause, say, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

/** Whatever is drawn makes the board larger. */
const grow = change('board', (board) => {
  board.scale += 0.12;
  board.y -= 24;
});

export default {
  opening: [pause(0.4), say('hello'), show('cash', 0.5), pause(0.6)],
  closing: [
    hide(['cash', 'pan', 'slip', 'projector']),
    aside(show('drawnRoom', 0.3)),
    swap(['boss', 'nuo', 'table'], ['drawnBoss', 'drawnNuo', 'drawnTable']),
    show(['bread', 'mitts'], 0.3),
  ],
  runs: {
    ...Object.fromEntries([2, 3, 4, 5, 7, 8].map((thing) => [thing, [grow]])),
    1: [effect('write'), grow],
    6: [effect('brake'), grow],
    9: [effect('waves'), grow],
  },
} satisfies TokenOptions;
