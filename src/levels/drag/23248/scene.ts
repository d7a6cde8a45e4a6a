import { lastScene, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import { DOORS } from './doors.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23248,
  level,
  texts,
  board: [sprite('wall=wall'), sprite('dawn=dawn', { active: false })],
  innocent: [standing('hem', [0, 14]), standing('lots', [236, -330]), standing('brazier', [-224, -300])],
  above: [lastScene('after')],
  placed: 'done',
  size: [116, 142],
  clues: [0, -44],
  cluesGo: true,
  plates: false,
  spots: [...DOORS, ['15', [-316, -262]], ['3', { at: [316, -342], as: 'zhongLi', acts: true, scale: 0.46 }]],
});
