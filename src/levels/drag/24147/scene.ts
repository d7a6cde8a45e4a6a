import { actor, lastScene, node, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24147,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('bench=bench', { at: [70, -322], ownOrigin: true }),
    actor('nai', [70, -212], { by: 'lap', scale: 1.1 }),
    node('feet', { at: [70, -310], size: [170, 90] }),
    sprite('stove=stove', { at: [300, -338], ownOrigin: true }),
  ],
  innocent: [
    sprite('onion=onion', { at: [-92, 64], ownOrigin: true, z: 2 }),
    sprite('thermos=thermos', { at: [92, 190], ownOrigin: true }),
    sprite('doll=doll', { at: [164, 190], ownOrigin: true }),
  ],
  front: [
    sprite('stool=stool', { at: [186, -338], ownOrigin: true, scale: 0.7 }),
    sprite('pen1=pen1', { at: [300, -168] }),
  ],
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
      sprite('seat=seat', { at: screenSpot(370, 1240), ownOrigin: true }),
      actor('snug', screenSpot(370, 1130), { by: 'lap', scale: 1.3 }),
      sprite('tub=tub', { at: screenSpot(370, 1310), ownOrigin: true }),
      actor('cat', screenSpot(704, 1296), { scale: 0.66 }),
      sprite('dressed=dressed', { at: screenSpot(700, 1310), ownOrigin: true, scale: 1.3 }),
    ),
  ],
});
