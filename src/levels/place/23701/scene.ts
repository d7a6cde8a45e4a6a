import { actor, pagedScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pagedScene({
  id: -23701,
  level,
  texts,
  pages: [
    { title: '兵马俑', wears: [50, 51, 52] },
    { title: '唐代仕女', wears: [53, 54, 55], at: [440, 690], scale: 1.04 },
    { title: '说唱俑', wears: [56, 57, 58], at: [500, 630] },
    { title: '青铜面具', wears: [59, 60, 61] },
    { title: '宫灯侍女', wears: [62, 63, 64], at: [460, 690], scale: 1.08 },
    { title: '瓷娃娃', wears: [65, 66, 67], at: [540, 720], scale: 1.2 },
    {
      title: '石狮子',
      wears: [68, 69, 70, 71],
      at: [400, 680],
      front: [actor('guard', spot(724, 668), { scale: 0.9, z: 4, active: false })],
    },
  ],
});
