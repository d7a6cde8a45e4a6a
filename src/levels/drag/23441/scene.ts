import {
  actor,
  FollowLevel,
  grid,
  lastScene,
  missing,
  screenSpot,
  standing,
  stripScene,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** 白帕 under the roof; from her it goes down the house, to and fro. */
const ROOMS = {
  8: [0, 540] as const,
  ...grid(
    [
      [1, 2, 3, 4, 5, 6],
      [14, 13, 12, 11, 10, 9, 7],
      [15, 16, 17, 18, 19, 20],
      [26, 25, 24, 23, 22, 21],
    ],
    [176, 246],
    300,
  ),
};

/** Everybody has frightened the next one, and the last one the first. */
const ROUND = [8, ...Array.from({ length: 26 }, (_, i) => i + 1).filter((id) => id !== 8)];

const nextTo = (id: number): number => ROUND[(ROUND.indexOf(id) + 1) % ROUND.length] ?? 8;
export default stripScene({
  kind: FollowLevel,
  id: -23441,
  level,
  texts,
  frame: 'own',
  size: [122, 137],
  plates: false,
  chart: [1260, 1406],
  start: -250,
  zoom: [0.86, 0.6],
  spots: ROOMS,
  links: Object.fromEntries(
    Object.entries(ROOMS).map(([id, [x, y]]) => [
      id,
      [
        { at: [x, y + 24] as const, picture: 'glow' },
        { to: nextTo(Number(id)), picture: 'scream', width: 44 },
      ],
    ]),
  ),
  innocent: [standing('coats', [-572, 206])],
  over: [missing()],
  above: [
    lastScene(
      'kitchen',
      standing('far', screenSpot(0, 0)),
      standing('near', screenSpot(0, 0)),
      actor('paBai', screenSpot(500, 1330), { scale: 0.76 }),
      standing('blanket', screenSpot(0, 0)),
      standing('backs', screenSpot(0, 0)),
    ),
  ],
});
