/*
 * Places what is in the well for tokenScene, which gets the level, its texts and two kinds of
 * token, money and bow tie. Y grows upwards from the middle of the screen. Some things have a
 * second place under to: thing 11 has y 330 and then 190. The last scene goes through screenSpot,
 * whose numbers are those of the whole-screen drawing.
 */
import { actor, lastScene, screenSpot, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Order matters in the last scene: shell, then ma, then bucket and handle, so that she sits
 * inside.
 */
export default tokenScene({
  id: -24222,
  level,
  texts,
  token: ['token', 'tie'],
  scenery: [],
  innocent: [
    thing('carved', [196, -20]),
    thing('ripple', [-140, -322], { z: 0 }),
    actor('frog', [-60, -326], { scale: 0.8 }),
    actor('wife', [104, -312], { scale: 0.68 }),
  ],
  front: [standing('guest', [-42, 106], { scale: 1.42 }), thing('shell', [104, -196], { scale: 0.6 })],
  things: {
    1: { at: [-216, 20], scale: 0.9 },
    2: [-310, -40],
    3: { at: [-284, -338], scale: 0.9 },
    4: { at: [-300, -190], scale: 0.8 },
    5: { at: [122, 270], to: [122, 170], scale: 0.8 },
    6: { at: [312, 10], to: [312, -20], scale: 0.9 },
    7: { at: [312, 140], to: [312, 130], scale: 0.9 },
    8: { at: [186, -326], scale: 0.84 },
    9: { at: [306, -334], scale: 0.84 },
    10: [-310, 120],
    11: { at: [262, 330], to: [266, 190] },
    12: [-310, 300],
    13: [290, -190],
  },
  above: [
    lastScene(
      'sky',
      sprite('moon=moon', { at: screenSpot(430, 650), ownOrigin: true }),
      sprite('ladder=ladder', { at: screenSpot(196, 1270), ownOrigin: true }),
      actor('hanger', screenSpot(232, 984), { scale: 0.86 }),
      thing('forgotten', screenSpot(806, 1262)),
      thing('sign', screenSpot(238, 1268)),
      sprite('shell=back', { at: screenSpot(575, 1010), scale: 1.3, angle: -8 }),
      actor('ma', screenSpot(560, 1276), { scale: 1.15 }),
      standing('bucket', screenSpot(560, 1320)),
      standing('handle', screenSpot(560, 1320)),
    ),
  ],
});
