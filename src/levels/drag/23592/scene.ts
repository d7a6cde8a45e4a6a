import { sentences, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const { board, ...page } = sentences(
  texts.names,
  [
    '亲爱的[1]：',
    '　你[2]那一刻，我[3]起来',
    '了。排了一小时的[4]，只剩',
    '你的[5]。别人说你太[6]，',
    '我不信。你心里[7]，连你的',
    '[8]，我都留着。可是[9]',
    '不让我们见面。等到[10]，',
    '我带上[11]，来娶[12]。',
  ],
  { top: 254, pitch: 74, left: -318 },
);

export default stripScene({
  id: -23592,
  level,
  texts,
  ...page,
  plates: false,
  twins: [[5, 8]],
  links: {
    1: [104, 250],
    2: [272, 206],
    5: [272, 118],
    8: [272, 30],
    10: [272, -58],
    12: [272, -146],
  },
  front: [sprite('caught=caught', { at: [0, 10], active: false })],
  board: [sprite('wall=wall'), ...board],
});
