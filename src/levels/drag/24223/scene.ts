/*
 * Hands tokenScene one description of the whole picture: the two tokens, eleven things keyed by
 * number, the figures, and the layers before and above them. The level's rules and words come in
 * from its neighbours, so this code holds mostly places, scales and depths. CLOCK is shared by
 * three sprites, which makes the face, the hands and the four move together when it is changed.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  screenSpot,
  sprite,
  standing,
  tokenScene,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Above all of them. */
const CLOCK: XY = [-60, 342];

/**
 * The face is among the innocent while the hands and the four are in front, so the clock is split
 * over two lists. The hands start turned by -70, and the four starts inactive. The last scene,
 * 'closed', places its parts through screenSpot instead of bare scene coordinates.
 */
export default tokenScene({
  id: -24223,
  level,
  texts,
  token: ['old', 'new'],
  innocent: [sprite('face=clock', { at: CLOCK })],
  front: [
    bubbleOf('爸爸:man', [214, 326], { name: 'calm', size: [292, 106], tail: -62 }),
    sprite('hands=hands', { at: CLOCK, angle: -70 }),
    sprite('four=four', { at: CLOCK, ownOrigin: true, active: false }),
    actor('girl', [236, -240], { scale: 0.68 }),
  ],
  // Father and his horse are in everybody's way; what is lost and late stands round them.
  things: {
    1: { at: [-322, -338], z: 2 },
    2: { at: [-190, -330], scale: 0.66, z: 2 },
    3: { at: [-48, -338], z: 2 },
    4: { at: [2, 42], scale: 0.46, to: [-204, -222], z: 1 },
    5: { at: [292, 66], scale: 0.74, z: -3 },
    6: { at: [-306, -212], scale: 0.72 },
    7: { at: [-36, -226], scale: 1.2 },
    8: { at: [-268, 96], scale: 0.84, z: -2 },
    9: { at: [316, -342], scale: 0.8, z: 2 },
    10: { at: [322, -218], scale: 0.86, z: 1 },
    11: { at: [150, -336], z: 2 },
  },
  figures: ['2', '2new', '2old', '4', '4new', '4old', '6', '6new', '6old'],
  above: [
    lastScene(
      'closed',
      sprite('sheet=sheet1', { at: screenSpot(210, 1100), ownOrigin: true }),
      standing('hole', screenSpot(318, 1108)),
      actor('rides', screenSpot(366, 1100), { scale: 1.08 }),
      actor('pullers', screenSpot(672, 1132), { scale: 0.8 }),
      actor('sleeps', screenSpot(590, 1310), { scale: 0.8 }),
    ),
  ],
});
