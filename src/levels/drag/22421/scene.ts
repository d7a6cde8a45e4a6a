import { actor, lastScene, pileScene, screenSpot, sprite, standing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where couples hang, by their first number: the middle between their pegs, and the height of the line. */
const COUPLES: readonly (readonly [first: number, x: number, y: number])[] = [
  [11, -165, 236],
  [31, 0, 230],
  [41, 165, 236],
  [71, -210, 52],
  [81, 0, 46],
  [91, 210, 52],
];
const HALF = 38;
const each = <T>(make: (couple: number, x: number, y: number) => T) =>
  COUPLES.map(([first, x, y]) => make(Math.floor(first / 10), x, y));

export default pileScene({
  id: -22421,
  level,
  texts,
  outlines: true,
  alive: true,
  equal: Object.values(level.groups),
  pile: [168, -376],
  scenery: each((couple, x, y) => sprite(`sign${couple}=sign${couple}`, { at: [x, y + 76] })),
  innocent: [
    actor('bare', [-206, -302], { scale: 1.05, by: 'lap' }),
    standing('cat', [106, -122], { scale: 0.7 }),
    sprite('glove=glove', { at: [306, 246], angle: 180 }),
  ],
  front: each((couple, x, y) => sprite(`heart=heart${couple}`, { at: [x, y + 76], active: false })),
  above: [
    lastScene(
      'odd',
      actor('owner', screenSpot(500, 1038), { scale: 1.3, by: 'lap' }),
      standing('legs', screenSpot(500, 1048)),
    ),
  ],
  pieces: Object.fromEntries(
    COUPLES.flatMap(([first, x, y]): [number, XY][] => [
      [first, [x - HALF, y]],
      [first + 1, [x + HALF, y]],
    ]),
  ),
});
