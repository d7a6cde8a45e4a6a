import { actor, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pagedScene({
  id: -21842,
  level,
  texts,
  pages: [
    { title: '雪原', wears: [11, 12, 13] },
    { title: '沙地', wears: [18, 19, 20, 21] },
    { title: '雨巷', wears: [26, 27, 28, 29] },
    { title: '高原', wears: [34, 35, 36, 37] },
    { title: '海岛', wears: [41, 42, 43], front: [sprite('shoes=shoes', { at: spot(500, 654), z: 3 })] },
    {
      title: '村口',
      wears: [47, 48, 49],
      front: [actor('mum', spot(690, 656), { scale: 0.86, z: 3, active: false })],
    },
  ],
});
