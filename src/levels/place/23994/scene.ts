import { type PageParts, pagedScene, ride } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const stops = [
  '第一站 六点整',
  '第二站 学校',
  '第三站 商场',
  '第四站 银行',
  '第五站 城西',
  '第六站 医院',
  '第七站 公司',
];

/** Where each of them stands, and how near. */
const STANDS: readonly Pick<PageParts, 'at' | 'scale'>[] = [
  {},
  { at: [470, 730], scale: 1.14 },
  { at: [500, 580], scale: 0.8 },
  { at: [540, 680] },
  { at: [520, 740], scale: 1.16 },
  { at: [450, 680] },
  { at: [440, 700], scale: 1.06 },
];

export default pagedScene({
  id: -23994,
  level,
  texts,
  pages: stops.map((title, i) => ({
    title,
    wears: [39, 40, 41].map((id) => id + i * 3),
    ...(![2, 5].includes(i) && { scenery: [ride(`bg${i}`)] }),
    ...STANDS[i],
  })),
});
