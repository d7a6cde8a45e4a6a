import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24474,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('dad', [-150, -206], { scale: 0.66 }),
    actor('up', [150, -110], { scale: 0.62, active: false }),
    sprite('pillow=pillow', { at: [290, -44] }),
    actor('mum', [120, -80], { scale: 0.82 }),
    sprite('theCrock=crock', { at: [-268, -240] }),
    sprite('luggage=luggage', { at: [-318, -90], scale: 0.6 }),
  ],
  front: [
    sprite('quilt=quilt', { at: [90, -86] }),
    sprite('three=three', { at: [292, -54], active: false }),
    sprite('frame=frame', { at: [150, 230] }),
    sprite('lid=lid', { at: [-268, -192] }),
  ],
  things: {
    1: [-60, -338],
    2: [100, -338],
    3: [264, -338],
  },
  tokens: [
    [150, 226],
    [-268, -236],
    [196, -86],
  ],
});
