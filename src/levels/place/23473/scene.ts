import { actor, type PageParts, pagedScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Between the feet of whoever is checked, and of whoever checks, with their sizes. */
type Stands = readonly [x: number, y: number, scale: number];
const page = (
  i: number,
  title: string,
  wears: readonly number[],
  [x, y, scale]: Stands,
  checks: Stands,
): PageParts => ({
  title,
  wears,
  at: [x, y],
  scale,
  scenery: [actor(`piao${i}`, spot(checks[0], checks[1]), { scale: checks[2] })],
});

export default pagedScene({
  id: -23473,
  level,
  texts,
  pages: [
    page(0, '程诺', [25, 29, 1, 2, 3], [440, 656, 1], [720, 664, 0.84]),
    page(1, '许可', [4, 5, 6, 7], [400, 690, 1.06], [700, 600, 0.74]),
    page(2, '程果', [8, 9, 10, 11], [420, 690, 1.2], [690, 720, 1.1]),
    page(3, '严丽', [12, 13, 14, 15], [400, 660, 1], [736, 720, 1]),
    page(4, '程爷爷', [16, 17, 18, 19], [380, 690, 1.04], [690, 690, 0.86]),
    page(5, '马尚', [20, 21, 22, 23], [410, 650, 0.94], [720, 690, 1]),
    {
      ...page(6, '方冬梅', [24, 26, 27, 28], [470, 690, 1], [740, 600, 0.76]),
      front: [actor('back', spot(256, 720), { scale: 0.96, z: 4, active: false })],
    },
  ],
});
