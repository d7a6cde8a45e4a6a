/*
 * Lays out the yard as a strip scene. DOORS supplies thirteen spots, and 15 and 3 get their own.
 * The closing in index.ts swaps 'wall' for the inactive 'dawn' and then cuts to 'after'.
 */
import { actor, lastScene, screenSpot, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import { DOORS } from './doors.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Keep size equal to W and H in pictures.ts, since the done pictures are framed to 116 by 142.
 */
export default stripScene({
  id: -23248,
  level,
  texts,
  board: [sprite('wall=wall'), sprite('dawn=dawn', { active: false })],
  innocent: [actor('hem', [0, -334], { scale: 0.98 }), standing('lots', [236, -330])],
  front: [sprite('load=load', { at: [0, 88], ownOrigin: true })],
  above: [
    lastScene(
      'after',
      standing('chair', screenSpot(500, 1230), { scale: 2.2 }),
      actor('sleeps', screenSpot(500, 1040), { scale: 1.65, by: 'lap' }),
      standing('footBath', screenSpot(500, 1290), { scale: 1.14 }),
      standing('quilt', screenSpot(500, 1076), { scale: 1.22 }),
      actor('pours', screenSpot(214, 1316), { scale: 1.2 }),
      actor('dries', screenSpot(784, 1310), { scale: 1.2 }),
    ),
  ],
  placed: 'done',
  size: [116, 142],
  clues: [0, -44],
  cluesGo: true,
  plates: false,
  spots: [...DOORS, ['15', [-316, -262]], ['3', { at: [316, -342], as: 'zhongLi', acts: true, scale: 0.46 }]],
});
