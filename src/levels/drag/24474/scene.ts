import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24474,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('dad', [-184, -206], { scale: 0.66 }),
    actor('up', [150, -110], { scale: 0.62, active: false }),
    sprite('pillow=pillow', { at: [290, -44] }),
    actor('mum', [120, -80], { scale: 0.82 }),
    sprite('theCrock=crock', { at: [-308, -290] }),
    sprite('luggage=luggage', { at: [312, -250], scale: 0.6 }),
  ],
  front: [
    sprite('quilt=quilt', { at: [110, -86] }),
    sprite('three=three', { at: [292, -54], active: false }),
    sprite('frame=frame', { at: [166, 190] }),
    sprite('lid=lid', { at: [-308, -242] }),
  ],
  things: {
    1: [-60, -338],
    2: [100, -338],
    3: [240, -338],
  },
  tokens: [
    [166, 186],
    [-308, -286],
    [196, -86],
  ],
});
