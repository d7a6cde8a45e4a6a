import { cutTo, effect, type FollowOptions, hide, pause, remark, show } from '../../../common/drag/index.ts';

const GROUPS = {
  1: [1, 2, 3, 4, 5],
  2: [6, 7, 8, 9, 10],
  3: [11, 12, 13, 14, 15],
  4: [16, 17, 18, 20, 21],
  5: [51, 23, 24, 25, 26],
  6: [27, 28, 29, 30, 31],
  7: [32, 33, 34, 35, 36],
  8: [37, 38, 39, 40, 41],
  9: [42, 43, 44, 45, 46],
};
/** Whose tool another team has, too: their own do not know them, and they have to be thought of. */
const DOUBTFUL = [1, 2, 3, 4, 5, 7, 9, 13, 14, 24, 28, 34, 36, 38, 41, 42, 43];

/** A cold pot wants its fire first, a boat its oar, a mail van somebody who pedals; all three have gone somewhere else. */
const FIRST: Readonly<Record<number, number>> = { 1: 3, 3: 12, 4: 20 };
export const firstOf = (team: number): number | undefined => FIRST[team];

/** Nine teams of five, all of one colour, and whoever found a place sat down in it; a team that is complete goes under the hose together. */
export default {
  groups: GROUPS,
  after: Object.fromEntries(
    Object.values(GROUPS).flatMap((team) =>
      team.filter((id) => !DOUBTFUL.includes(id)).map((id) => [id, team.filter((other) => other !== id)]),
    ),
  ),
  needs: Object.fromEntries(
    Object.entries(FIRST).flatMap(([team, first]) =>
      GROUPS[Number(team) as keyof typeof GROUPS].filter((id) => id !== first).map((id) => [id, [first]]),
    ),
  ),
  sits: { 1: [43], 2: [28], 3: [34], 4: [41], 5: [2, 12, 36, 20], 6: [7], 7: [24], 8: [45, 14], 9: [3] },
  counts: [38, 28, 18, 8, 1],
  AllTime: 600,
  deductTime: 10,
  together: true,
  rules: ['rider', 'ball'].map((on) => ({ on, again: true, runs: [remark(on)] })),
  runs: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [
      `place${i + 1}`,
      [show(`hose${i + 1}`, 0.1), effect('splash'), pause(0.9), hide(`hose${i + 1}`, 0.4)],
    ]),
  ),
  closing: [pause(0.9), cutTo('feast')],
} satisfies FollowOptions;
