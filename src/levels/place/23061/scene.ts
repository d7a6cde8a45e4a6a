import { closeUp, pagedScene, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pagedScene({
  id: -23061,
  level,
  texts,
  pages: [
    { title: '铁拐李', wears: [35, 36, 37] },
    { title: '汉钟离', wears: [38, 39, 40], at: [460, 690], scale: 1.06 },
    { title: '张果老', wears: [42, 43], places: { 41: [300, 610, 2] } },
    { title: '蓝采和', wears: [44, 45, 46], at: [520, 720], scale: 1.1 },
    { title: '何仙姑', wears: [47, 48, 49], at: [440, 660] },
    { title: '吕洞宾', wears: [50, 51, 52], at: [400, 690], scale: 1.06 },
    { title: '韩湘子', wears: [53, 54, 55], at: [500, 700], scale: 1.08 },
    { title: '曹国舅', wears: [56, 57, 58], places: { 59: [690, 600, 2] } },
  ],
  above: [closeUp('sea', sprite('over=over'))],
});
