import { lastPicture, ring, sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine huddles on a wet field. */
const TEAMS = Object.values(level.groups);
const middle = (i: number): XY => [((i % 3) - 1) * 372, (1 - Math.floor(i / 3)) * 372];

/** In this order, then everybody else. */
const FIRST = [
  51, 34, 26, 24, 23, 18, 9, 7, 35, 8, 32, 44, 31, 30, 29, 12, 11, 10, 5, 4, 21, 17, 41, 40, 39, 38, 27, 25, 28, 20, 13,
  46, 45, 43, 42, 37, 36, 33,
];

export default stripScene({
  id: -22783,
  level,
  texts,
  strip: [...new Set([...FIRST, ...TEAMS.flat()])],
  size: [104, 117],
  placed: 'done',
  plates: false,
  spots: Object.assign({}, ...TEAMS.map((team, i) => ring(team, middle(i), 118))),
  // Who passed to whom, from one pair of boots to the next.
  links: Object.fromEntries(
    TEAMS.flatMap((team) =>
      team.map((id, i) => [id, { to: team[(i + 1) % team.length] ?? id, picture: 'pass', width: 30 }]),
    ),
  ),
  chart: [1140, 1140],
  zoom: [1, 0.66],
  over: [lastPicture('pomelo')],
  front: [
    ...TEAMS.map((_, i) => sprite(`shower=hose${i + 1}`, { at: middle(i), active: false })),
    sprite('referee=19', { at: [186, 186] }),
    sprite('keeper1=125', { at: [-186, 186] }),
    sprite('keeper2=126', { at: [-186, -186] }),
  ],
});
