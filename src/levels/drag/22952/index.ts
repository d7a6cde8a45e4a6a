import { type CompanyOptions, cutTo, moveTo } from '../../../common/drag/index.ts';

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
  // Whoever was light was up first, and who lifts a mountain got no farther than the last step.
  sits: { 1: [13], 2: [12], 3: [21], 4: [20], 5: [25], 6: [26], 7: [23], 8: [4], 10: [6] },
  // Dinner comes when everybody has a place.
  needs: { 16: [19, 14, 17, 3, 1, 5, 2, 18, 22] },
  // The judge goes up with them.
  runs: { place7: [moveTo('judge', { y: 412 }, 0.8)] },
  // Up to the soup, under which the highest step gives way.
  closing: [cutTo('summit')],
  touchMoveOffset: 330,
  AllTime: 900,
  deductTime: 10,
} satisfies CompanyOptions;
