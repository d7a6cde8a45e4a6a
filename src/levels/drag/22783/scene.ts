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
import level, { HEIGHT, heightOf, ROWS, WIDTH } from './index.ts';
import texts from './texts.ts';

/** The goal comes first, the carpenters on it. Below it two homes to a row that could do with the same tool; the upper edge of each. */
const TEAMS = Object.values(level.groups);
const GOAL = 4;
const TOP = 750;
const home = (i: number): XY => {
  const row = ROWS.findIndex((pair) => pair.includes(i + 1));
  return row < 0 ? [0, TOP] : [ROWS[row]?.[0] === i + 1 ? -188 : 188, heightOf(row)];
};
/** Three in front, two behind them; on the goal all sit side by side. */
const seat = (team: number, i: number): XY => {
  const [x, y] = home(team);
  if (team === GOAL) return [x + (i - 2) * 98, y + 60];
  return i < 3 ? [x + (i - 1) * 108, y + 44] : [x + (i - 3.5) * 112, y + 106];
};

/** Who belongs to one row comes together, and never in the order of the seats. */
const coming = (...teams: readonly number[]): number[] => {
  const all = teams.flatMap((team) => TEAMS[team - 1] ?? []);
  return [2, 0, 3, 1, 4].flatMap((start) => all.filter((_, i) => i % 5 === start));
};

export default stripScene({
  kind: FollowLevel,
  id: -22783,
  level,
  texts,
  strip: [...coming(5), ...ROWS.flatMap((pair) => coming(...pair))],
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
        return [id, { at: [x + (i - 2) * 62, y - (t === GOAL ? 392 : 158)], scale: 0.4, picture: 'steps' }];
      }),
    ),
  ),
  chart: [WIDTH, HEIGHT],
  zoom: [0.98, 0.98],
  start: -712,
  innocent: [standing('buffalo', [276, TOP + 92]), standing('scarecrow', [-300, TOP + 118])],
  front: [
    ...TEAMS.map((_, i) => standing(`home${i + 1}`, home(i))),
    thing('ball', [0, TOP - 140], { scale: 1.2 }),
    standing('wrong1=125', [-214, TOP - 356], { scale: 0.74 }),
    standing('wrong2=126', [214, TOP - 360], { scale: 0.74 }),
    node('19', { at: [0, TOP - 370] }, actor('rider', [0, 0], { scale: 0.58 })),
    ...TEAMS.map((_, i) => sprite(`shower=hose${i + 1}`, { at: [home(i)[0], home(i)[1] + 60], active: false })),
  ],
  above: [lastScene('feast')],
});
