import {
  actor,
  FollowLevel,
  firstPicture,
  lastScene,
  missing,
  screenSpot,
  standing,
  stripScene,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Five round tables, one below the other: three sit behind each, and one at either end. */
const CHAIRS: Readonly<Record<string, XY>> = Object.fromEntries(
  Array.from({ length: 25 }, (_, i): [number, XY] => {
    const seat = (i % 5) - 2;
    return [i + 1, [seat * 204, 560 - Math.floor(i / 5) * 330 + ([44, 26, -52][Math.abs(seat)] ?? 0)]];
  }),
);

/** Two rows at the long table, the nearest last. */
const GUARDS = [
  [300, 1060, 0.56],
  [700, 1060, 0.56],
  [210, 1130, 0.68],
  [790, 1130, 0.68],
  [226, 1240, 0.82],
  [774, 1240, 0.82],
  [176, 1360, 0.94],
  [824, 1360, 0.94],
] as const;

export default stripScene({
  kind: FollowLevel,
  id: -23345,
  level,
  texts,
  frame: 'own',
  size: [128, 144],
  clues: [0, -94],
  plates: false,
  chart: [1060, 1940],
  zoom: [1, 0.7],
  start: -500,
  spots: [...Object.entries(CHAIRS), ['131', [0, 824]]],
  // The cable of their nights runs on from friend to friend, and begins with the leader.
  links: Object.fromEntries(
    Object.keys(CHAIRS).map((id) => [
      id,
      {
        to: id === '3' ? 131 : Number(id) % 5 === 1 && id !== '1' ? Number(id) - 5 : id === '1' ? 2 : Number(id) - 1,
        picture: 'cable',
        width: 26,
      },
    ]),
  ),
  front: [standing('feast', [0, 720])],
  over: [missing(), firstPicture('chat')],
  above: [
    lastScene(
      'dinner',
      actor('mother', screenSpot(500, 1056), { scale: 1.02 }),
      standing('long', screenSpot(0, 0)),
      ...GUARDS.map(([x, y, scale], i) => actor(`guard${i}`, screenSpot(x, y), { scale })),
      standing('hem', screenSpot(0, 0)),
      actor('leader', screenSpot(470, 1340), { scale: 1 }),
    ),
  ],
});
