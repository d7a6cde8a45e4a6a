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
  links: {
    1: [120, 236],
    3: [280, 178],
    4: [270, 92],
    6: [206, 26],
    7: [292, 12],
    8: [200, -62],
    9: [292, -84],
    10: [210, -146],
    11: [110, -196],
  },
  front: [sprite('everybody=everybody', { at: [0, 30], active: false })],
  board: [sprite('wall=wall'), ...board],
});
