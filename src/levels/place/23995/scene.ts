import { actor, type PageParts, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const page = (
  sitter: string,
  title: string,
  wears: readonly number[],
  places: PageParts['places'] = {},
): PageParts => ({
  title,
  wears,
  places,
  at: [390, 600],
  scale: 0.74,
  scenery: [sprite('frame=frame', { at: spot(390, 450), z: 0 })],
  front: [actor(sitter, spot(706, 668), { scale: 0.84 })],
});

export default pagedScene({
  id: -23995,
  level,
  texts,
  pages: [
    page('fang', '方阿姨', [23, 24, 25]),
    page('hao', '郝伯伯', [26, 27, 28]),
    page('he', '何阿姨', [29, 30, 31, 32]),
    page('duan', '段叔叔', [33, 34], { 35: [460, 592, 2] }),
    page('ye', '爷爷', [36, 37]),
  ],
});
