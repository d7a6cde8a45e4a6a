import { actor, type PageParts, pagedScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const page = (title: string, ...wears: readonly number[]): PageParts => ({
  title,
  wears,
  at: [440, 656],
  scenery: [actor('piao', spot(720, 664), { scale: 0.84 })],
});

export default pagedScene({
  id: -23473,
  level,
  texts,
  pages: [
    page('程诺', 25, 29, 1, 2, 3),
    page('许可', 4, 5, 6, 7),
    page('程果', 8, 9, 10, 11),
    page('严丽', 12, 13, 14, 15),
    page('程爷爷', 16, 17, 18, 19),
    page('马尚', 20, 21, 22, 23),
    {
      ...page('方冬梅', 24, 26, 27, 28),
      front: [actor('back', spot(256, 668), { scale: 0.84, z: 4, active: false })],
    },
  ],
});
