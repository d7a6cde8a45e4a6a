import {
  aside,
  change,
  cutTo,
  effect,
  type FollowOptions,
  hide,
  moveTo,
  pause,
  remark,
  type Step,
  sequence,
  show,
} from '../../../common/drag/index.ts';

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
/** Neighbours who would take each other's people: a fire for the pot or the bees, scissors for hair or roses. */
export const ROWS: readonly (readonly [left: number, right: number])[] = [
  [1, 9],
  [2, 6],
  [3, 7],
  [4, 8],
];
export const [WIDTH, HEIGHT] = [764, 2160];

const SCALE = 0.98;
/** Upper edge of the homes in a row. */
export const heightOf = (row: number): number => 150 - row * 345;

/** Once a row is complete, the next one comes into sight, whole. */
const goOn =
  (team: number): Step =>
  (performer, scope, done) => {
    const row = ROWS.findIndex((pair) => pair.includes(team));
    const isFull = (ROWS[row] ?? [team]).every((one) =>
      GROUPS[one as keyof typeof GROUPS].every((id) => performer.find(`bg/${id}`)?.active),
    );
    if (!isFull || row === ROWS.length - 1) return done();
    sequence(
      change('map', (map) => map.stopTweens()),
      moveTo('map', { x: 0, y: Math.min(187 - heightOf(row + 1), 720) * SCALE, scale: SCALE }, 0.6),
    )(performer, scope, done);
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
  sits: { 1: [43], 2: [28], 3: [34], 4: [41], 5: [2, 12, 36, 20], 6: [7], 7: [13], 8: [17], 9: [3] },
  counts: [38, 28, 18, 8, 1],
  AllTime: 600,
  deductTime: 10,
  together: true,
  rules: ['rider', 'ball'].map((on) => ({ on, again: true, runs: [remark(on)] })),
  runs: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [
      `place${i + 1}`,
      [show(`hose${i + 1}`, 0.1), effect('splash'), pause(0.9), hide(`hose${i + 1}`, 0.4), aside(goOn(i + 1))],
    ]),
  ),
  closing: [pause(0.9), cutTo('feast')],
} satisfies FollowOptions;
