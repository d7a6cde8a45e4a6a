import { actor, lastScene, pileScene, screenSpot, sprite, standing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where couples hang, by their number: the middle between their pegs, and of their height. */
const COUPLES: readonly (readonly [couple: number, x: number, y: number])[] = [
  [1, -235, 226],
  [3, -45, 222],
  [4, 145, 226],
  [7, -235, 42],
  [8, 0, 36],
  [9, 235, 42],
];
const HALF = 43;

export default pileScene({
  id: -22421,
  level,
  texts,
  alive: true,
  pile: [190, -326],
  // The second one has the colour of the first; two half faces hang before the others come, and only the mouth decides.
  order: [11, 72, 31, 42, 12, 82, 91, 71, 32, 92, 41, 81],
  innocent: [
    actor('bare', [-262, -302], { scale: 0.98, by: 'lap' }),
    standing('cat', [-136, -306], { scale: 0.66 }),
    sprite('glove=glove', { at: [300, 246], angle: 180 }),
  ],
  front: COUPLES.map(([couple, x, y]) => sprite(`heart=heart${couple}`, { at: [x, y + 80], active: false })),
  above: [
    lastScene(
      'odd',
      actor('owner', screenSpot(500, 1038), { scale: 1.3, by: 'lap' }),
      standing('legs', screenSpot(500, 1048)),
    ),
  ],
  pieces: Object.fromEntries(
    COUPLES.flatMap(([couple, x, y]): [string, XY][] => [
      [`${couple}1`, [x - HALF, y]],
      [`${couple}2`, [x + HALF, y]],
    ]),
  ),
});
