import { actor, node, type PageParts, pagedScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const keeper = actor('dian', spot(736, 664), { scale: 0.84 });
const page = (title: string, wears: readonly number[], more: Omit<PageParts, 'title' | 'wears'> = {}): PageParts => ({
  title,
  wears,
  at: [440, 656],
  scenery: [keeper],
  ...more,
});

export default pagedScene({
  id: -23711,
  level,
  texts,
  lists: [
    [47, 52, 58, 64, 68, 84],
    [48, 49, 50, 51, 53, 54, 55, 56, 57, 59, 60, 61, 62, 63, 65, 66, 67, 69, 70, 71, 72, 73, 74, 75, 76],
  ],
  pages: [
    page('第一件', [47, 48, 49, 50, 51]),
    page('第二件', [52, 53, 54, 55, 56, 57]),
    page('第三件', [58, 59, 60, 61, 62, 63]),
    page('第四件', [64, 65, 66, 67]),
    page('第五件', [68, 69, 70, 71, 72]),
    page('第六件', [84, 74, 75, 76], {
      places: { 73: [300, 560, 4] },
      front: [node('43', { at: spot(440, 336), size: [130, 80] })],
    }),
  ],
});
