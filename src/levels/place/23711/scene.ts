import { actor, node, type PageParts, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Each gown in its own corner of the shop. */
const page = (
  i: number,
  title: string,
  wears: readonly number[],
  at: PageParts['at'],
  scale: number,
  keeper: readonly [x: number, y: number, scale: number],
  more: Omit<PageParts, 'title' | 'wears'> = {},
): PageParts => ({
  title,
  wears,
  at,
  scale,
  ...more,
  scenery: [...(more.scenery ?? []), actor(`dian${i}`, spot(keeper[0], keeper[1]), { scale: keeper[2] })],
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
    page(0, '第一件', [47, 48, 49, 50, 51], [430, 676], 1, [726, 640, 0.78]),
    page(1, '第二件', [52, 53, 54, 55, 56, 57], [470, 690], 1, [740, 700, 0.94]),
    page(2, '第三件', [58, 59, 60, 61, 62, 63], [390, 690], 1.04, [700, 620, 0.8]),
    page(3, '第四件', [64, 65, 66, 67], [420, 650], 0.94, [730, 690, 0.9], {
      scenery: [sprite('lit=lit', { at: spot(500, 390), z: 0, active: false })],
    }),
    page(4, '第五件', [68, 69, 70, 71, 72], [440, 700], 1, [744, 600, 0.76]),
    page(5, '第六件', [84, 74, 75, 76], [440, 680], 1, [730, 680, 0.88], {
      places: { 73: [300, 560, 4] },
      scenery: [sprite('curtains=curtains', { at: spot(690, 236), active: false })],
      front: [node('43', { at: spot(440, 360), size: [130, 80] })],
    }),
  ],
});
