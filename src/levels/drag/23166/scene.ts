/*
 * Lays out the level as data for tokenScene: who stands in the room, the twelve things with their
 * positions, and the closing scene drawn above them. The closing scene's positions go through
 * screenSpot, while the others are plain pairs that may be negative.
 */
import { actor, lastScene, screenSpot, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * A bare pair such as thing 5 sets a position alone; the object form adds scale, z or, for thing
 * 9, a second position.
 */
export default tokenScene({
  id: -23166,
  level,
  texts,
  token: ['horse', 'sea', 'prize', 'film', 'castle', 'dive', 'snow', 'plane', 'star', 'flower', 'press', 'volcano'],
  innocent: [
    actor('ke', [166, -226], { scale: 0.98 }),
    actor('nuo', [-100, -350], { scale: 1.12 }),
    standing('worktop', [0, -255], { z: 1 }),
  ],
  above: [
    lastScene(
      'dusk',
      actor('furious', screenSpot(694, 1400), { scale: 1.75 }),
      standing('steam', screenSpot(676, 880)),
      actor('debtor', screenSpot(290, 1420), { scale: 1.6 }),
      standing('worktop=stove', screenSpot(500, 1288)),
      standing('crater', screenSpot(500, 1326)),
    ),
  ],
  things: {
    1: { at: [-258, -200], scale: 0.85 },
    2: { at: [306, -336], scale: 0.7, z: 2 },
    3: { at: [-290, -130], z: -1 },
    4: { at: [300, 115], scale: 0.84 },
    5: [0, 260],
    6: { at: [-306, -296], scale: 0.9, z: 2 },
    7: { at: [-150, 174], scale: 0.9 },
    8: { at: [0, -330], scale: 0.95, z: 2 },
    9: { at: [262, -190], to: [40, 130], scale: 0.75 },
    10: { at: [-206, -300], scale: 0.9, z: 2 },
    11: { at: [210, 302], scale: 0.8 },
    12: [-300, 318],
  },
});
