import { actor, lastScene, screenSpot, sprite, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { around, MIDDLE } from './seats.ts';
import texts from './texts.ts';

const dishes = around(224, 138);

export default stripScene({
  id: -22909,
  level,
  texts,
  board: [
    thing('wall', [0, -50]),
    sprite('backs=backs', { ownOrigin: true }),
    actor('nuo', [-214, 0], { scale: 0.6 }),
    actor('xuKe', [214, 0], { scale: 0.6 }),
    actor('yanLi', [-106, 4], { scale: 0.82 }),
    actor('heManyi', [106, 4], { scale: 0.82 }),
    actor('grandma', [-312, -66], { scale: 0.62 }),
    sprite('table=table', { ownOrigin: true }),
    // At last, under the pot.
    sprite('bill=laid', { at: [-14, -104], angle: 74, active: false }),
  ],
  front: [sprite('bill=bill', { at: [0, 207] })],
  innocent: [standing('toothpicks', [82, -116])],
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
  sizes: { 51: [118, 133] },
  plates: false,
  // Chopsticks leave their rest as soon as there is something to eat.
  links: Object.fromEntries(
    around(288, 184, -0.36).map((at, i) => {
      const way = (Math.atan2(at[1] - MIDDLE[1], at[0]) * 180) / Math.PI;
      return [i + 1, { at, angle: way - 90, picture: 'sticks' }];
    }),
  ),
  spots: { 51: [-10, -96], ...Object.fromEntries(dishes.map((at, i) => [i + 1, at])) },
});
