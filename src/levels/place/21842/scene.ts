import { actor, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pagedScene({
  id: -21842,
  level,
  texts,
  pages: [
    { title: '雪原', at: [590, 706], scale: 1, wears: [11, 12, 13] },
    { title: '沙地', at: [392, 630], scale: 0.76, wears: [18, 19, 20, 21] },
    { title: '雨巷', at: [384, 650], scale: 0.86, wears: [26, 27, 28, 29] },
    { title: '高原', at: [600, 716], scale: 1.02, wears: [34, 35, 36, 37] },
    {
      title: '海岛',
      at: [430, 640],
      scale: 0.8,
      wears: [41, 42, 43],
      front: [sprite('shoes=shoes', { at: spot(430, 638), z: 3 })],
    },
    {
      title: '村口',
      wears: [47, 48, 49],
      front: [actor('mum', spot(690, 656), { scale: 0.86, z: 3, active: false })],
    },
  ],
});
