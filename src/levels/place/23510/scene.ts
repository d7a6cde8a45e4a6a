import { actor, closeUp, type PageParts, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const page = (title: string, wears: readonly number[], places: PageParts['places'] = {}): PageParts => ({
  title,
  wears,
  places,
  at: [420, 656],
  scenery: [actor('hao', spot(720, 664), { scale: 0.84 })],
});

export default pagedScene({
  id: -23510,
  level,
  texts,
  lists: [
    [1, 4, 7, 11, 15, 18, 22],
    [2, 3, 5, 6, 8, 9, 10, 12, 13, 14, 16, 17, 19, 20, 21, 23, 25],
  ],
  pages: [
    page('上午十一点', [1, 2, 3]),
    page('中午十二点', [4, 5, 6]),
    page('下午一点', [7, 8, 9], { 10: [560, 600, 3] }),
    page('下午两点', [11, 12, 13, 14]),
    page('下午三点', [15, 16, 17]),
    page('下午四点', [18, 19, 20, 21]),
    page('下午五点', [22, 23], { 25: [550, 600, 3] }),
  ],
  above: [closeUp('chairs', sprite('faces=faces'))],
});
