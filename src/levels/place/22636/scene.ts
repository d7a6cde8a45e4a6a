import { actor, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pagedScene({
  id: -22636,
  level,
  texts,
  pages: [
    { title: '站长', wears: [10, 9, 11, 12] },
    { title: '售票员', wears: [19, 20, 21], places: { 22: [500, 420, 3] } },
    { title: '搬运工', wears: [30, 31, 32], places: { 33: [690, 616, 2], 34: [690, 520, 3] } },
    { title: '卖盒饭的', wears: [43, 44, 46, 47], places: { 45: [346, 622, 2], 48: [656, 640, 2] } },
    { title: '乐队', wears: [58, 59, 61, 62], places: { 60: [500, 560, 3], 63: [318, 560, 2] } },
    {
      title: '送站的',
      wears: [70, 71, 72, 73],
      scenery: [sprite('train=train', { at: spot(1060, 500) })],
      front: [actor('driver', spot(690, 668), { scale: 0.92, z: 4, active: false })],
    },
  ],
});
