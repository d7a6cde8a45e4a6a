/*
 * Sets out the yard before the house and, above it, the seaside scene that ends the level. Two
 * tokens, old and new, are played on nine numbered things, whose numbers match those in index.ts
 * and pictures.ts. The closing cut in index.ts goes to 'surf', the name given to lastScene here.
 */
import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The figures list names the pictures that are drawn as people. It has no '8new', because that one
 * is a stack with a tractor. In the last scene the wall and the feet come back from the same
 * pictures under new names, seawall and toes, so they don't clash with the ones in the yard.
 */
export default tokenScene({
  id: -24335,
  level,
  texts,
  token: ['old', 'new'],
  innocent: [
    sprite('post=post', { at: [-312, -120], ownOrigin: true, z: -2 }),
    sprite('feet=feet', { at: [0, -330], ownOrigin: true, z: 5 }),
    sprite('tea=tea', { at: [208, -276], z: 6 }),
    sprite('ants=ants', { at: [-200, -306], z: 6 }),
  ],
  front: [sprite('wall=wall', { at: [290, -146], ownOrigin: true })],
  things: {
    1: { at: [10, -70], z: -5 },
    2: { at: [-290, -262], z: 1 },
    3: { at: [-312, -130], scale: 0.9, z: 0 },
    4: { at: [-236, -96], z: -1 },
    5: { at: [-150, 96], z: -1, scale: 0.8, to: [-150, 52] },
    6: { at: [266, -250], scale: 0.94, z: 1, to: [108, -80] },
    7: { at: [322, -304], scale: 0.8, z: 2, to: [290, -286] },
    8: { at: [-204, -206], scale: 0.5, z: 2 },
    9: { at: [292, -104], scale: 0.62, z: 0 },
  },
  figures: ['8', '8old', '9', '9new', '9old'],
  above: [
    lastScene(
      'surf',
      sprite('boat=boat', { at: screenSpot(500, 800) }),
      sprite('dolphin=dolphin', { at: screenSpot(520, 1010) }),
      actor('buyer', screenSpot(760, 1150), { scale: 0.9 }),
      sprite('wall=seawall', { at: screenSpot(780, 1180), ownOrigin: true, scale: 1.2 }),
      sprite('sale=sale', { at: screenSpot(776, 1140) }),
      sprite('shade=shade', { at: screenSpot(230, 1190), ownOrigin: true }),
      sprite('feet=toes', { at: screenSpot(440, 1360), ownOrigin: true, scale: 1.25 }),
    ),
  ],
});
