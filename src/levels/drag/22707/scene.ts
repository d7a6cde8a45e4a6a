/*
 * Places the coin puzzle: statues, the boy and three decoys stand about the square, and each thing
 * that takes a coin has a spot of its own. The last scene covers this when index.ts cuts to
 * 'still'.
 */
import { actor, lastScene, screenSpot, standing, thing, tokenScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The to and scale under things repeat these values, so that the woken figure appears where its
 * statue stood. Two differ: 7 moves 22 to the right, and 5 shrinks to 0.5.
 */
const STATUES: readonly (readonly [name: string, at: XY, scale: number])[] = [
  ['b1', [144, 214], 0.46],
  ['b2', [250, -340], 0.54],
  ['b3', [-84, -34], 0.48],
  ['b5', [90, 0], 0.54],
  ['b7', [-98, 204], 0.44],
  ['b14', [20, 234], 0.46],
  ['b15', [290, 254], 0.46],
  ['b16', [-60, -340], 0.52],
  ['b17', [288, -34], 0.48],
  ['b18', [-268, -304], 1],
];

/**
 * Thing 18 lies 60 right of b18 and 516 above it, on the fingers of the hanging hand. In the last
 * scene the order is the layering, and nearest sits at (0, 0) because its figures already carry
 * picture coordinates.
 */
export default tokenScene({
  id: -22707,
  level,
  texts,
  token: 'token',
  // Who is in the pose, and the thing beside him that takes money.
  innocent: [
    actor('boy', [96, -338], { scale: 0.46 }),
    thing('pigeon', [-118, -70], { z: 2 }),
    thing('mailbox', [-114, -174], { scale: 0.86 }),
    thing('urn', [-30, -2], { scale: 0.66 }),
    ...STATUES.map(([name, at, scale]) => standing(name, at, { scale })),
  ],
  things: {
    1: { at: [186, 214], to: [144, 214], scale: 0.46, z: 1 },
    2: { at: [262, -246], to: [250, -340], scale: 0.54, z: 1 },
    3: { at: [-22, 126], to: [-84, -34], scale: 0.48, z: 1 },
    5: { at: [74, -96], to: [90, 0], scale: 0.5, z: 1 },
    7: { at: [-98, 196], to: [-76, 204], scale: 0.44, z: 1 },
    14: { at: [20, 222], to: [20, 234], scale: 0.46, z: 1 },
    15: { at: [336, 388], to: [290, 254], scale: 0.46, z: 1 },
    16: { at: [-60, -226], to: [-60, -340], scale: 0.52, z: 1 },
    17: { at: [288, -30], to: [288, -34], scale: 0.48, z: 1 },
    18: { at: [-208, 212], to: [-268, -304], z: 1 },
  },
  figures: ['1new', '14new'],
  above: [
    lastScene(
      'still',
      standing('basinBack', screenSpot(500, 1070), { scale: 1.16 }),
      actor('real', screenSpot(500, 1152), { scale: 1.72 }),
      standing('ripples', screenSpot(500, 1172), { scale: 1.3 }),
      standing('basinFront', screenSpot(500, 1070), { scale: 1.16 }),
      standing('nearest', screenSpot(0, 0)),
      standing('plinth', screenSpot(500, 1236)),
    ),
  ],
});
