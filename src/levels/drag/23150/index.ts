import { cutTo, effect, hide, type RankOptions } from '../../../common/drag/index.ts';

const PLACES = {
  1: [19],
  2: [6, 14],
  3: [25, 3],
  4: [9, 4],
  5: [17, 10],
  6: [21, 16],
  7: [11, 22, 18],
  8: [23, 5, 7],
  9: [13, 20, 24],
  10: [12, 8, 15],
};
/** The one who hardly dares to ask. */
const LAST = 15;

/** Ten rows of seats by years of service, which the signs only hint at; and some have taken a sign at its word. */
export default {
  places: PLACES,
  needs: { [LAST]: Object.values(PLACES).flatMap((all) => all.filter((id) => id !== LAST)) },
  sits: { 1: [15], 2: [20], 3: [24], 4: [25], 5: [22], 6: [18], 7: [8], 8: [16], 9: [4] },
  // Who has a seat no longer pushes at the window.
  runs: Object.fromEntries([1, 2, 3, 4, 5].map((id) => [`place${id}`, [hide(`push${id - 1}`, 0.3)]])),
  // Closing time, and she holds the shutter for the last one.
  closing: [effect('pour'), cutTo('slit')],
  touchMoveOffset: 520,
  deductTime: 0,
} satisfies RankOptions;
