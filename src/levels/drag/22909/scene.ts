/*
 * Sets the round table as a strip scene, with dishes, rests and chopsticks all placed by around.
 * The mothers stand behind the table, and the bill they hold is in front. A second bill waits
 * inactive under the pot until the rule for the drop shows it.
 */
import { actor, lastScene, screenSpot, sprite, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { around } from './seats.ts';
import texts from './texts.ts';

/**
 * Entry i is the spot of dish i + 1.
 */
const dishes = around(50);

/**
 * The table follows the people on the board, so it hides their feet. The chopsticks lie 50 to the
 * side of each dish and 12 further out, tilted by turns to 6 and -6.
 */
export default stripScene({
  id: -22909,
  level,
  texts,
  board: [
    thing('wall', [0, -50]),
    actor('yanLi', [-176, -142], { scale: 1.16 }),
    actor('heManyi', [176, -150], { scale: 1.16 }),
    actor('grandma', [0, -78], { scale: 0.6 }),
    sprite('table=table', { ownOrigin: true }),
    // At last, under the pot.
    sprite('bill=laid', { at: [-14, -150], angle: 74, active: false }),
  ],
  front: [sprite('bill=bill', { at: [0, 246] })],
  innocent: [standing('toothpicks', [84, -160])],
  above: [
    lastScene(
      'settled',
      actor('cashier', screenSpot(500, 1250), { scale: 1.3 }),
      actor('yanLiPoor', screenSpot(276, 1420), { scale: 1.2 }),
      actor('heManyiPoor', screenSpot(724, 1420), { scale: 1.2 }),
      standing('unpaid', screenSpot(500, 1250)),
    ),
  ],
  frame: 'frame',
  size: [88, 99],
  sizes: { 51: [96, 108] },
  plates: false,
  // Chopsticks leave their rest as soon as there is something to eat.
  links: Object.fromEntries(around(62, 50).map((at, i) => [i + 1, { at, angle: i % 2 ? 6 : -6, picture: 'sticks' }])),
  spots: { 51: [-10, -140], ...Object.fromEntries(dishes.map((at, i) => [i + 1, at])) },
});
