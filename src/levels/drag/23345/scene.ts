import {
  actor,
  firstPicture,
  lastScene,
  missing,
  screenSpot,
  sprite,
  standing,
  stripScene,
  type XY,
} from '../../../common/drag/index.ts';
import level, { HEIGHT, heightOf } from './index.ts';
import texts from './texts.ts';

/** Five tables, one below the other, each in full view: three sit behind it and two before it. */
const SEATS: readonly XY[] = [
  [-226, 150],
  [0, 150],
  [226, 150],
  [-206, -170],
  [206, -170],
];
const CHAIRS: Readonly<Record<string, XY>> = Object.fromEntries(
  Array.from({ length: 25 }, (_, i): [number, XY] => {
    const [x, y] = SEATS[i % 5] ?? [0, 0];
    return [i + 1, [x, heightOf(Math.floor(i / 5)) + y]];
  }),
);
/** Who sits at a table comes together. */
const COMING = [4, 1, 5, 3, 2, 10, 7, 9, 6, 8, 14, 11, 15, 12, 13, 17, 20, 16, 19, 18, 22, 24, 21, 25, 23];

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
  id: -23345,
  level,
  texts,
  frame: 'own',
  board: [sprite('wall=wall')],
  size: [128, 144],
  clues: [0, -94],
  plates: false,
  chart: [760, HEIGHT],
  zoom: [0.95, 0.95],
  start: -1074,
  strip: COMING,
  spots: [...Object.entries(CHAIRS), ['131', [0, 1640]]],
  // The cable of their nights runs from friend to friend.
  links: Object.fromEntries(
    Object.keys(CHAIRS).flatMap((id) =>
      [2, 3].includes(Number(id) % 5) ? [[id, { to: Number(id) - 1, picture: 'cable', width: 26 }]] : [],
    ),
  ),
  front: [standing('feast', [0, 1520])],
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
