import {
  aside,
  change,
  cutTo,
  effect,
  type FollowOptions,
  moveBy,
  moveTo,
  remark,
  type Step,
  sequence,
  show,
  together,
} from '../../../common/drag/index.ts';

/** Who brings the same: where one of them gets off, the others know where they are. */
const ALIKE = [
  [1, 2, 3],
  [6, 7, 8, 9],
  [11, 12, 13],
  [16, 17, 18, 20],
  [21, 22, 23],
  [26, 27, 29, 30],
  [31, 33, 34],
  [37, 38, 39, 40, 41],
  [42, 43, 44],
];

/** Height of the two trains above the platforms, and how far each still has to go. */
export const HEAD = 190;
export const FAR = 300;
const STEP = 19;
export const heightOf = (station: number): number => (4 - station) * 250;
/** Platforms that are in sight together. */
export const STOPS: readonly (readonly number[])[] = [[0, 1], [2, 3], [4, 5], [6, 7], [8]];

/** Once nobody is missing on the platforms in sight, the train goes on to the next ones. */
const goOn =
  (station: number): Step =>
  (performer, scope, done) => {
    const stop = STOPS.findIndex((all) => all.includes(station));
    const isFull = STOPS[stop]?.every((one) =>
      GROUPS[(one + 1) as keyof typeof GROUPS].every((id) => performer.find(`bg/${id}`)?.active),
    );
    const [next] = STOPS[stop + 1] ?? [];
    if (!isFull || next === undefined) return done();
    sequence(
      change('board', (board) => board.stopTweens()),
      moveTo('board', { y: Math.min(125 - heightOf(next), 870) }, 0.7),
    )(performer, scope, done);
  };

const GROUPS = {
  1: [11, 12, 13, 14, 15],
  2: [16, 17, 18, 19, 20],
  3: [1, 2, 3, 4, 5],
  4: [6, 7, 8, 9, 10],
  5: [21, 22, 23, 24, 25],
  6: [26, 27, 28, 29, 30],
  7: [31, 33, 34, 35, 36],
  8: [37, 38, 39, 40, 41],
  9: [42, 43, 44, 45, 46],
};

/** Nine stations, five passengers each; on every platform something waits for what they bring. Others bring what nobody else has, and have to be thought of. A station that has its people back lights its lanterns. */
export default {
  groups: GROUPS,
  after: Object.fromEntries(ALIKE.flatMap((all) => all.map((id) => [id, all.filter((other) => other !== id)]))),
  // One thing is no use before the other.
  needs: { 5: [4], 10: [6], 19: [16], 25: [21], 28: [26], 36: [31], 46: [42] },
  // Some got off too early, and have their reasons.
  sits: { 1: [17, 18], 2: [12], 3: [8], 4: [3], 5: [29, 27], 6: [22], 7: [38], 8: [34, 33] },
  rules: [
    { on: '32', again: true, runs: [remark('dumpling')] },
    { on: '67', again: true, runs: [remark('waits')] },
  ],
  touchMoveOffset: 870,
  counts: [40, 30, 20, 10, 4],
  // The four minutes that they have waited for.
  closing: [effect('train'), cutTo('stop'), effect('heart')],
  AllTime: 600,
  deductTime: 10,
  runs: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [
      `place${i + 1}`,
      [
        show(`home${i + 1}`, 0.4),
        effect(i % 2 ? 'applause' : 'train'),
        together(moveBy('32', { x: STEP }, 0.6), moveBy('67', { x: -STEP }, 0.6)),
        aside(goOn(i)),
      ],
    ]),
  ),
} satisfies FollowOptions;
