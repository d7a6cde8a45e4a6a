/*
 * Lays out the cut-open house as a token level: the closet as scenery, twelve numbered things, and
 * the people and fittings around them. The rules in the level options find their targets by the
 * names given here, so torch, mice and bai must keep theirs. The mice start inactive; the torch
 * shows them once 7 is spent, and spending 6 hides them again.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  screenSpot,
  sprite,
  standing,
  thing,
  tokenScene,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * A bare pair, as for 3 and 6, gives just the place.
 */
export default tokenScene({
  id: -23553,
  level,
  texts,
  token: 'token',
  scenery: [standing('closet=wardrobe', [-20, -218])],
  above: [
    lastScene(
      'morning',
      actor('leaving', screenSpot(276, 1166), { scale: 1.15 }),
      actor('porter', screenSpot(494, 1284), { scale: 1.24 }),
    ),
  ],
  innocent: [
    actor('bai', [-32, -206], { scale: 0.74, z: -1 }),
    thing('door', [235, -41], { z: -1 }),
    thing('moon', [324, 350], { z: -1 }),
    actor('shi', [-293, -146], { scale: 0.72, z: -1 }),
  ],
  front: [
    sprite('mice=mice', { at: [-20, -312], ownOrigin: true, active: false }),
    node('torch', { at: [-190, 60], size: [110, 100] }),
    bubbleOf('白帕', [2, -140], { under: true, size: [272, 108] }),
  ],
  things: {
    1: { at: [300, -338], scale: 0.9 },
    2: { at: [-72, 300], to: [-20, 302], scale: 0.9, z: 1 },
    3: [-20, 220],
    4: { at: [-80, 160], to: [-80, 146], scale: 0.8 },
    5: { at: [-190, 230], scale: 0.8 },
    6: [-20, -338],
    7: { at: [150, 240], scale: 0.9 },
    8: { at: [44, 160], to: [48, 168], scale: 0.72 },
    9: { at: [-334, -338], scale: 0.9 },
    10: { at: [152, 66], scale: 0.9 },
    11: { at: [152, -222], scale: 0.84 },
    12: { at: [-172, -222], scale: 0.8 },
  },
});
