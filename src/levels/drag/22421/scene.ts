import { pileScene, sprite, type XY } from '../../../common/drag/index.ts';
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
  pile: [0, -390],
  scenery: [
    ...each((couple, x, y) => sprite(`sign${couple}=sign${couple}`, { at: [x, y + 86] })),
    sprite('dressed=dressed', { at: [0, -154], ownOrigin: true, scale: 0.84, active: false }),
  ],
  innocent: [
    sprite('bare=bare', { at: [0, -154], ownOrigin: true, scale: 0.84 }),
    sprite('cat=cat', { at: [222, -128], scale: 0.76 }),
    sprite('glove=glove', { at: [306, -376], angle: -20 }),
  ],
  front: [
    ...each((couple, x, y) => sprite(`heart=heart${couple}`, { at: [x, y + 86], active: false })),
    sprite('tear=tear1', { at: [-126, 206], active: false }),
    sprite('tear=tear7', { at: [-172, 22], active: false }),
  ],
  pieces: Object.fromEntries(
    COUPLES.flatMap(([first, x, y]): [number, XY][] => [
      [first, [x - HALF, y]],
      [first + 1, [x + HALF, y]],
    ]),
  ),
});
