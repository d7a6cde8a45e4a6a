import { actor, type PageParts, pagedScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The examiner stands by and shakes more and more. */
const examiner = actor('kao', spot(742, 668), { scale: 0.72 });
const page = (title: string, wears: readonly number[], more: Omit<PageParts, 'title' | 'wears'> = {}): PageParts => ({
  title,
  wears,
  at: [430, 656],
  scenery: [examiner],
  ...more,
});

export default pagedScene({
  id: -22993,
  level,
  texts,
  pages: [
    page('一号\n厕所鬼', [81], { places: { 82: [286, 430, 2], 84: [610, 420, 2] } }),
    page('二号\n床下鬼', [86, 87], { places: { 85: [430, 672, 3] } }),
    page('三号\n教室鬼', [88, 89]),
    page('四号\n白帕', [90, 91]),
    page('五号\n镜中鬼', [92, 93]),
    page('六号\n楼上鬼', [95], { places: { 94: [430, 676, 3] } }),
    page('七号\n下雨鬼', [96, 97, 98]),
    page('八号\n加班鬼', [100], { places: { 99: [290, 470, 3], 101: [590, 560, 3] } }),
  ],
  spare: [83],
});
