/*
 * Places the kitchen's pictures and gives them to tokenScene with the rules and texts, then lays
 * the warm closing screen above. Names such as nai, feet, pen1 and stool are those index.ts acts
 * on. There is no thing 2, because dropping pen1 on feet completes that number.
 */
import {
  actor,
  lastScene,
  node,
  on,
  screenSpot,
  sprite,
  standing,
  thing,
  tokenScene,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The hat and scarf on the closing screen are pinned to snug's face and neck and share her scale
 * of 1.3, so change all three together.
 */
export default tokenScene({
  id: -24147,
  level,
  texts,
  token: 'token',
  scenery: [
    standing('bench', [70, -322]),
    actor('nai', [70, -212], { by: 'lap', scale: 1.1 }),
    node('feet', { at: [70, -310], size: [170, 90] }),
    standing('stove', [300, -338]),
  ],
  innocent: [
    node('herself', { at: [70, -120], size: [110, 190], z: 3 }),
    standing('stool', [186, -338], { scale: 0.7, z: 3 }),
    standing('onion', [-92, 64], { z: 2 }),
    standing('thermos', [92, 190]),
    standing('doll', [164, 190]),
  ],
  front: [thing('pen1', [300, -168])],
  things: {
    1: { at: [-180, 64], z: 1 },
    3: [324, -206],
    4: { at: [-310, 64], z: 1 },
    5: { at: [-232, -334], z: -1 },
    6: [226, -20],
    7: [-270, 250],
    8: [-232, -336],
    9: [10, 190],
  },
  above: [
    lastScene(
      'warm',
      actor('nuo', screenSpot(640, 1180), { scale: 1.1 }),
      standing('seat', screenSpot(370, 1240)),
      actor('snug', screenSpot(370, 1130), { by: 'lap', scale: 1.3 }),
      sprite('ownScarf=ownScarf', { at: on('snug', 'neck'), ownOrigin: true, scale: 1.3 }),
      sprite('ownHat=ownHat', { at: on('snug', 'face'), ownOrigin: true, scale: 1.3 }),
      standing('tub', screenSpot(370, 1310)),
      actor('cat', screenSpot(704, 1296), { scale: 0.66 }),
      standing('dressed', screenSpot(700, 1310), { scale: 1.3 }),
    ),
  ],
});
