/*
 * Places the customers, the seller, their worries and the cups for the swap level. Worries and
 * cups are numbered from 1 in the order of the names, which lets the level's found handler land a
 * cup and hide its worry by one number.
 */
import { actor, lastScene, on, screenSpot, spot, sprite, standing, swapScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where everything is that somebody has come to forget; most of it he carries. Nine things are for the first to be served. */
const CARRIED = [
  spot(722, 196),
  ['loaded', 'chest'],
  ['loaded', 'leftHand'],
  ['loaded', 'rightHand'],
  ['loaded', 'rightHand'],
  ['loaded', 'mouth'],
  spot(694, 262),
  ['loaded', 'leftHand'],
  spot(496, 206),
  ['dozing', 'leftHand'],
  ['dozing', 'hair'],
  ['dozing', 'chest'],
  ['dozing', 'rightHand'],
  spot(664, 268),
  ['regular', 'belly'],
] as const;
/**
 * Spread into both customers who stay away until the ninth cup is found.
 */
const later = { active: false };

/**
 * A string first in a CARRIED pair means a person and a part of the body; otherwise the pair is a
 * position. Only worry1 to worry9 start visible.
 */
export default swapScene({
  id: -23439,
  level,
  texts,
  gallery: [
    actor('loaded', spot(584, 800), { scale: 1.42 }),
    actor('regular', spot(770, 770), { scale: 0.96, ...later }),
    actor('dozing', spot(490, 790), { scale: 1.26, ...later }),
    actor('meng', spot(214, 790), { scale: 1.12 }),
    ...CARRIED.map(([a, b], i) =>
      sprite(`worry${i + 1}=worry${i + 1}`, {
        at: typeof a === 'string' ? on(a, b) : [a, b],
        ownOrigin: true,
        active: i < 9,
      }),
    ),
    standing('counter', spot(500, 668)),
    ...level.names.map((_, i) =>
      standing(`cup=cup${i + 1}`, spot(186 + i * 56, 654 + (i % 2) * 10), { scale: 1.3, active: false }),
    ),
  ],
  above: [
    lastScene(
      'again',
      actor('she', screenSpot(330, 1420), { scale: 1.62 }),
      actor('he', screenSpot(690, 1420), { scale: 1.62 }),
      standing('stall', screenSpot(0, 0)),
    ),
  ],
});
