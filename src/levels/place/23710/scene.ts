import { actor, node, type PageParts, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const dad = (year: number) => actor(`dad${year}`, spot(698, 664), { scale: 0.94 });
/** It has watched everything from the window sill, with one eye. */
const bear = sprite('oneEyed=bear0', { at: spot(300, 420), z: 0 });
const page = (
  title: string,
  year: number,
  wears: readonly number[],
  more: Omit<PageParts, 'title' | 'wears'> = {},
): PageParts => ({ title, wears, at: [440, 656], scenery: [bear, dad(year)], ...more });

export default pagedScene({
  id: -23710,
  level,
  texts,
  pages: [
    page('五岁，睡前', 1, [44, 60], {
      scale: 1.24,
      scenery: [dad(1)],
      places: { 50: [300, 640, 2], 51: [300, 404, 2] },
    }),
    page('七岁，上学', 2, [43, 45, 46], { scale: 1.16 }),
    page('十五岁，关门', 3, [47], { places: { 48: [440, 262, 4], 49: [590, 640, 3] } }),
    page('十八岁，送站', 4, [53, 54], { places: { 52: [330, 610, 2] } }),
    page('二十八岁，出嫁', 5, [56, 58, 61], { front: [sprite('flower=flowerNode', { at: spot(722, 470), z: 4 })] }),
    page('七十岁，当奶奶', 6, [55, 57], {
      scenery: [dad(6), actor('dad7', spot(610, 664), { scale: 0.94, active: false })],
      places: { 59: [440, 560, 0] },
      front: [
        node('lap', { at: spot(440, 520), size: [190, 260], z: 3 }),
        sprite('oneEyed=bear', { at: spot(300, 420), z: 5 }),
      ],
    }),
  ],
});
