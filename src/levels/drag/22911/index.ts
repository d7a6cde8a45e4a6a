import { cutTo, effect, hide, type RankOptions, shake, show } from '../../../common/drag/index.ts';

/** In each office something goes wrong until its gods are in; only that of lost things stays shut. */
const PLACES = {
  1: [21, 34, 27],
  2: [25, 18],
  3: [11, 31, 7],
  4: [19, 5],
  5: [3, 33, 36],
  6: [29, 22],
  7: [35, 20, 16],
  8: [14, 26],
  9: [23, 32, 9],
  10: [10, 2],
  11: [17, 30],
  12: [28, 1],
  13: [6, 8],
  14: [15, 24],
  15: [37, 13],
  16: [12, 4],
} as const;

const ALL = Object.values(PLACES).flat();
/** He has lost his own, and waits until everybody has time to look for it. Everybody else sees where it is. */
const KEEPER = 21;

export default {
  places: PLACES,
  // The chairs were empty, and so somebody has sat down on them.
  sits: { 1: [30], 2: [35], 3: [34], 5: [7], 8: [9] },
  // No rainbow before the thunder, and no last piece before anybody has cooked.
  needs: {
    31: [11],
    5: [19],
    36: [33],
    4: [12],
    [KEEPER]: ALL.filter((id) => id !== KEEPER),
  },
  rules: [{ on: 'pin', done: 'found', needs: [String(KEEPER)], runs: [effect('unlock')] }],
  runs: Object.fromEntries(
    Object.keys(PLACES).map((id) => [
      `place${id}`,
      id === '1' ? [show(['owner', 'pin'], 0.3), effect('knock'), shake('board', 4)] : [hide(`closed${id}`, 0.3)],
    ]),
  ),
  closing: [cutTo('keyhole'), effect('unlock')],
  touchMoveOffset: 520,
  deductTime: 0,
} satisfies RankOptions;
