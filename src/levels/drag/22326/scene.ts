/*
 * Builds the pile scene from fifteen numbered pieces, with a cat, a hole, a mop and a counting
 * figure passed separately as `innocent`. The last scene puts three actors side by side at fixed
 * screen spots. Rules and wording come from `level` and `texts`; the `hole` named here is the drop
 * target that solution.ts uses.
 */
import { actor, label, lastScene, pileScene, screenSpot, sprite, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Spread into the piece entries by shorthand, so the constant must keep the option's name.
 */
const turns = true;

/**
 * Piece 12 and the parasol share the point -120, -190, so move them together. Number-like keys
 * enumerate in ascending order however they are written, so stacking has to be given by `z`.
 */
export default pileScene({
  id: -22326,
  level,
  texts,
  alive: true,
  pile: [-84, -372],
  front: [
    sprite('corner=corner', { at: [322, -400], ownOrigin: true }),
    label('tally', '一', { at: [318, -124], size: [130, 90], fontSize: 27, weight: 900, colour: '#FFFFFF' }),
  ],
  above: [
    lastScene(
      'nap',
      actor('shading', screenSpot(300, 1330), { scale: 1.1 }),
      actor('sleeping', screenSpot(520, 1336), { scale: 1.6 }),
      actor('pillow', screenSpot(742, 1336), { scale: 1.2 }),
    ),
  ],
  scenery: [sprite('parasol=parasol', { at: [-120, -190], ownOrigin: true })],
  innocent: [
    sprite('cat=cat', { at: [70, 348] }),
    thing('hole', [-6, 196], { z: 1 }),
    sprite('mop=mop', { at: [-250, 34], angle: -6 }),
    actor('counting', [112, -466], { scale: 1, z: 4 }),
  ],
  pieces: {
    1: { at: [-246, 190], turns },
    9: { at: [208, -140], turns, z: 3 },
    5: { at: [62, 24], turns, z: 1 },
    11: { at: [-186, 32], turns, z: 2 },
    2: { at: [112, -304], turns, z: 3 },
    6: { at: [-322, 22], turns, z: 1 },
    13: { at: [292, 372], turns },
    4: { at: [2, -120], turns },
    14: { at: [-124, 354], turns },
    8: { at: [150, -36], turns, z: 1 },
    3: { at: [236, 190], turns },
    12: { at: [-120, -190], turns, z: 2 },
    7: { at: [-300, -150], turns, z: 2 },
    15: { at: [322, 24], turns, z: 1 },
    10: { at: [118, 118], turns, z: 0 },
  },
});
