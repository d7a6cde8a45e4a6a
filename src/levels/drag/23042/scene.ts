import { sentences, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const { board, ...page } = sentences(
  texts.names,
  [
    '郝总：',
    '　今天经理压着我的[1]，',
    '还占了整条[2]。他昨晚',
    '[3]到三点，白天忙着[4]。',
    '我一[5]，他就[6]。',
    '预计[7]他去[8]，我才',
    '能走到[9]。要是有[10]',
    '和[11]，他就肯[12]。',
  ],
  { top: 268, pitch: 74, left: -322 },
);

export default stripScene({
  id: -23042,
  level,
  texts,
  ...page,
  plates: false,
  twins: [[10, 11]],
  front: [sprite('seal=seal', { at: [70, -292], angle: 14, scale: 2.4, active: false })],
  board: [sprite('wall=wall'), ...board],
});
