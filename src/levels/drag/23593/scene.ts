import { sentences, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const { board, ...page } = sentences(
  texts.names,
  [
    '肉要[1]。',
    '水加到[2]，葱抓[3]。',
    '盐放到我[4]，糖要[5]。',
    '火开到[6]，煮多久？[7]。',
    '煮到隔壁[8]，锅盖会',
    '[9]，先[10]。咸了，',
    '就说是[11]放的。',
    '最后一步：[12]。',
  ],
  { top: 250, pitch: 74, left: -318 },
);

export default stripScene({
  id: -23593,
  level,
  texts,
  ...page,
  plates: false,
  twins: [[6, 8]],
  board: [sprite('wall=wall'), ...board],
});
