import { cutTo, moveTo, type RankOptions } from '../../../common/drag/index.ts';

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
  // Whoever was light was up first, and who lifts a mountain got no farther than the last step.
  sits: { 2: [12], 3: [21], 4: [20], 5: [25], 6: [26], 7: [23], 8: [4], 9: [13], 10: [6] },
  // Dinner comes when everybody has a place.
  needs: { 16: Object.values(PLACES).flatMap((all) => all.filter((id) => id !== 16)) },
  // The judge goes up with them.
  runs: { place7: [moveTo('judge', { y: 412 }, 0.8)] },
  // Up to the soup, under which the highest step gives way.
  closing: [cutTo('summit')],
  touchMoveOffset: 330,
  AllTime: 900,
  deductTime: 10,
} satisfies RankOptions;
