import { actor, lastScene, screenSpot, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import { DOORS } from './doors.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23248,
  level,
  texts,
  board: [sprite('wall=wall'), sprite('dawn=dawn', { active: false })],
  innocent: [
    actor('hem', [0, -322], { scale: 0.78 }),
    standing('lots', [236, -330]),
    standing('brazier', [-224, -300]),
  ],
  above: [
    lastScene(
      'after',
      actor('sleeps', screenSpot(500, 1090), { scale: 1.3, by: 'lap' }),
      standing('footBath', screenSpot(500, 1300)),
      standing('quilt', screenSpot(500, 1122)),
      actor('pours', screenSpot(226, 1310), { scale: 1.02 }),
      actor('tapes', screenSpot(780, 1300), { scale: 1.02 }),
    ),
  ],
  placed: 'done',
  size: [116, 142],
  clues: [0, -44],
  cluesGo: true,
  plates: false,
  spots: [...DOORS, ['15', [-316, -262]], ['3', { at: [316, -342], as: 'zhongLi', acts: true, scale: 0.46 }]],
});
