/*
 * Lays out one token level and exports what tokenScene makes of it. Twelve numbered things stand
 * about the scene, while twelve sign positions, three heaps of four, lie in the tray at y -404.
 * The rules and wording come in from the level and text modules; places, scales and depths are
 * added here. Things 3 and 4 return in the closing picture as 3new and 4new, placed there by
 * screenSpot.
 */
import { actor, lastScene, node, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Three heaps of signs: one sees the uppermost, and may choose between them. */
const SIGNS = [-222, 0, 222].flatMap((x) => Array.from({ length: 4 }, (): [number, number] => [x, -404]));

/**
 * SIGNS works out to 3 × 4 = 12 positions, as many as there are entries in things, so the two
 * lists change together. The tray is 700 wide about x 0 and so reaches from -350 to 350, under the
 * heaps at ±222.
 */
export default tokenScene({
  id: -23407,
  level,
  texts,
  token: Object.values(level.wants),
  tokens: SIGNS,
  scenery: [sprite('welcome=welcome', { at: [0, 366], ownOrigin: true })],
  innocent: [
    // The folding chair at the end of the world, which stays what it is.
    node('stool', { at: [66, -284], size: [104, 110] }),
    actor('fang', [64, -236], { scale: 0.84 }),
    sprite('lion=lion', { at: [-304, -168], ownOrigin: true, scale: 0.6, z: -1 }),
    sprite('well=well', { at: [-70, -150], ownOrigin: true, scale: 1.1 }),
  ],
  things: {
    1: { at: [-246, -330], scale: 1.2 },
    2: { at: [-176, -146], scale: 1.1, z: -1 },
    3: { at: [0, 150], to: [0, 96], z: -2 },
    4: { at: [-146, -206], scale: 0.74 },
    5: { at: [322, -40], scale: 0.8, z: -1 },
    6: { at: [-312, 78], to: [-312, -6], scale: 0.82, z: -1 },
    7: { at: [166, -196], scale: 0.8 },
    8: { at: [270, -172], scale: 0.84 },
    9: { at: [316, -336], scale: 0.86, z: 1 },
    10: { at: [-286, -238], scale: 0.9 },
    11: { at: [190, -338], scale: 0.9, z: 1 },
    12: { at: [26, -338], scale: 0.94, z: 1 },
  },
  figures: ['4'],
  front: [sprite('purse', { picture: 'common/tray', at: [0, -404], size: [700, 120] })],
  above: [
    lastScene(
      'dusk',
      sprite('3new=gallery', { at: screenSpot(500, 730), ownOrigin: true }),
      sprite('4new=beast', { at: screenSpot(812, 1010), ownOrigin: true, scale: 0.66 }),
      sprite('endPost=endPost', { at: screenSpot(216, 1060), ownOrigin: true, scale: 1.2 }),
      actor('bills', screenSpot(678, 1056), { scale: 0.98 }),
      sprite('universe=universe', { at: screenSpot(500, 1090), ownOrigin: true }),
      sprite('chair=chair', { at: screenSpot(420, 1108), ownOrigin: true, scale: 1.1 }),
      actor('last', screenSpot(420, 1010), { scale: 1.02, by: 'lap' }),
    ),
  ],
});
