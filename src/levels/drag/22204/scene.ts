/*
 * Lays out the pile game: a frame to build on, a leaning chair, and a toolbox from which the parts
 * come. Parts go to spots measured from the frame's middle, while the rules in the level's options
 * decide what must be on first and what happens then. When all is done, the closing cut leads to
 * the last scene, with the bicycle whole.
 */
import {
  actor,
  lastScene,
  node,
  pileScene,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level, { TAGGED } from './index.ts';
import texts from './texts.ts';

/** The bicycle's middle; its parts are measured from there, y up. */
const on = (x: number, y: number): XY => [x - 92, y - 132];

/**
 * The spots mirror bicycleOn with y turned round: the saddle at -68,-152 there is on(-68, 152)
 * here. Negative z puts wheels, guard and chain behind the frame. Pieces 7 and 9 start from their
 * own places outside the box.
 */
export default pileScene({
  id: -22204,
  level,
  texts,
  equal: [[1, 12]],
  // What is left over comes out last.
  order: [7, 9, 1, 3, 4, 8, 5, 6, 12, 10, 11, 2],
  pile: [0, -385],
  scenery: [
    node(
      'chair',
      { at: [230, -240], angle: -10 },
      sprite('rocker=seat', { ownOrigin: true }),
      actor('asleep', [0, 26], { scale: 0.78 }),
    ),
    thing('hole', [290, -228]),
    standing('frame', on(0, 0)),
    ...TAGGED.map((id) => standing(`tag${id}`, on(0, 0))),
  ],
  innocent: [
    actor('chengGuo', [204, -456], { scale: 0.74 }),
    thing('third', [-292, -328]),
    thing('melon', [-176, -346]),
  ],
  pieces: {
    1: { at: on(-155, 0), z: -3 },
    2: { at: [290, -228], z: 2 },
    3: on(-68, 152),
    7: { at: on(-155, 85), from: [202, -232], z: -2 },
    6: { at: on(-91, -4), z: -1 },
    5: on(-28, -8),
    4: on(78, 160),
    // On the window sill, before its owner.
    8: { at: screenSpot(250, 672), z: 2 },
    9: { at: on(52, 196), from: [-270, 250], z: 1 },
    10: on(-46, 56),
    11: on(30, 94),
    12: { at: on(155, 0), z: -3 },
  },
  above: [
    lastScene(
      'mending',
      standing('mended', screenSpot(500, 1096), { scale: 0.8 }),
      actor('rider', screenSpot(432, 976), { by: 'lap', scale: 0.94 }),
      standing('level', screenSpot(706, 1296), { scale: 1.5 }),
      actor('glad', screenSpot(706, 1257), { scale: 1.17 }),
      standing('screwed', screenSpot(822, 1236), { scale: 1.3 }),
    ),
  ],
});
