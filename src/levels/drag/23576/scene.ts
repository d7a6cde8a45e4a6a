/*
 * Places shop, saucer, wares and closing scene for one level. Most of what sits on the hull gets
 * its position through aboard and so follows the tilt, while shop and field use plain coordinates.
 * The numbers under things are those of level.asks, each of which also gets a hidden board named
 * ask plus the number.
 */
import { actor, lastScene, node, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import { aboard } from './hull.ts';
import level from './index.ts';
import texts from './texts.ts';

const SHOP = -222;
/**
 * A height, while SHOP is a sideways position; that both are -222 is no link between them.
 */
const COUNTER = -222;
/**
 * Shared by pot and open, so taking the lid off does not shift the stove.
 */
const STOVE = [2, -330] as const;

/**
 * Part 16 shows what aboard does: 258, 20 on the hull lands near 282, 92 on the stage. The boards
 * share one spot and start inactive.
 */
export default tokenScene({
  id: -23576,
  level,
  texts,
  token: 'token',
  scenery: [
    standing('shopBack', [SHOP, -326]),
    standing('ship', aboard(0, 0)),
    actor('shop', [SHOP - 4, -330], { scale: 0.56 }),
    standing('shopFront', [SHOP, -326]),
    actor('dad', aboard(-172, -56), { scale: 0.58 }),
    standing('open', STOVE, { active: false }),
    standing('pot', STOVE),
  ],
  innocent: [actor('kid', aboard(190, -50), { scale: 0.58 })],
  front: [
    standing('cobs', [0, -340]),
    node('simmers', { at: [2, -228], size: [120, 150] }),
    ...level.asks.map((one) => sprite(`ask${one}=ask${one}`, { at: [190, -274], ownOrigin: true, active: false })),
    standing('scarecrow', [336, -214]),
    sprite('found16=found16', { at: [190, -274], ownOrigin: true, active: false }),
    sprite('found=found', { at: [190, -274], ownOrigin: true, active: false }),
  ],
  things: {
    15: { at: aboard(0, 22), z: 1 },
    16: aboard(258, 20),
    17: [196, -206],
    18: aboard(-250, 20),
    19: { at: aboard(318, 0), z: 1 },
    21: { at: [SHOP - 100, COUNTER + 8], scale: 0.62, z: 1 },
    22: { at: [SHOP + 100, COUNTER + 6], scale: 0.62, z: 1 },
    23: { at: aboard(190, -18), scale: 0.52, z: 2 },
    24: { at: aboard(-172, -16), scale: 0.62, z: 2 },
    25: [92, -60],
    26: { at: aboard(128, 52), scale: 0.56, z: 1 },
    27: { at: aboard(60, -4), z: 1 },
  },
  above: [
    lastScene(
      'away',
      actor('sorry', screenSpot(300, 1310), { scale: 0.9 }),
      actor('wife', screenSpot(560, 1320), { scale: 0.96 }),
    ),
  ],
});
