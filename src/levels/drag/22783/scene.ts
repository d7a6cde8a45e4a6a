import {
  actor,
  FollowLevel,
  lastScene,
  node,
  sprite,
  standing,
  stripScene,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine places to belong to, around the goal on which the carpenters sit; the upper edge of each. */
const TEAMS = Object.values(level.groups);
const GOAL = 4;
const home = (i: number): XY =>
  i === GOAL ? [0, 130] : [((i % 3) - 1) * 480, [390, 20, -370][Math.floor(i / 3)] ?? 0];
/** Three in front, two behind them; on the goal all sit side by side. */
const seat = (team: number, i: number): XY => {
  const [x, y] = home(team);
  if (team === GOAL) return [x + (i - 2) * 98, y + 60];
  return i < 3 ? [x + (i - 1) * 108, y + 44] : [x + (i - 3.5) * 112, y + 106];
};

/** In this order, then everybody else. */
const FIRST = [
  51, 34, 26, 24, 23, 18, 9, 7, 35, 8, 32, 44, 31, 30, 29, 12, 11, 10, 5, 4, 21, 17, 41, 40, 39, 38, 27, 25, 28, 20, 13,
  46, 45, 43, 42, 37, 36, 33,
];

export default stripScene({
  kind: FollowLevel,
  id: -22783,
  level,
  texts,
  strip: [...new Set([...FIRST, ...TEAMS.flat()])],
  size: [104, 117],
  placed: 'done',
  plates: false,
  frame: 'nobody',
  board: [sprite('wall=wall'), standing('back2=mirror', home(1)), standing('back7=sofa', home(6))],
  spots: TEAMS.flatMap((team, t) => [3, 4, 0, 1, 2].map((i) => [team[i] ?? '', seat(t, i)] as const)),
  // The way home, in mud.
  links: Object.fromEntries(
    TEAMS.flatMap((team, t) =>
      team.map((id, i) => {
        const [x, y] = home(t);
        return [id, { at: [x + (i - 2) * 52, y - (t === GOAL ? 330 : 176)], angle: 90, scale: 0.72, picture: 'steps' }];
      }),
    ),
  ),
  chart: [1400, 1260],
  zoom: [0.78, 0.54],
  innocent: [standing('buffalo', [240, 270]), standing('scarecrow', [-240, 262])],
  front: [
    ...TEAMS.map((_, i) => standing(`home${i + 1}`, home(i))),
    thing('ball', [0, -10], { scale: 1.2 }),
    standing('wrong1=125', [-214, -226], { scale: 0.74 }),
    standing('wrong2=126', [214, -230], { scale: 0.74 }),
    node('19', { at: [0, -240] }, actor('rider', [0, 0], { scale: 0.58 })),
    ...TEAMS.map((_, i) => sprite(`shower=hose${i + 1}`, { at: [home(i)[0], home(i)[1] + 60], active: false })),
  ],
  above: [lastScene('feast')],
});
