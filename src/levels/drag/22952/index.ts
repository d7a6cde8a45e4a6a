import { type CompanyOptions, cutTo } from '../../../common/drag/index.ts';

const PLACES = {
  1: [16],
  2: [6, 22],
  3: [23, 18, 10],
  4: [4, 2, 15],
  5: [26, 5, 7],
  6: [1, 9, 24],
  7: [20, 3],
  8: [17, 21, 8],
  9: [14, 11, 12],
  10: [13, 25, 19],
};

/** The heavier the thing, the higher the step. */
export default {
  places: PLACES,
  /** Whoever lifts the same goes after the first one. */
  after: Object.fromEntries(
    Object.values(PLACES).flatMap((all) => all.map((id) => [id, all.filter((other) => other !== id)])),
  ),
  // Whoever was light was up first.
  sits: { 1: [13], 2: [12], 3: [21, 17], 4: [20, 3], 5: [25] },
  // Up to the soup, under which the highest step gives way.
  closing: [cutTo('summit')],
  touchMoveOffset: 330,
  AllTime: 900,
  deductTime: 10,
} satisfies CompanyOptions;
