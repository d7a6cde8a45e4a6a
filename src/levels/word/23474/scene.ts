import {
  backdrop,
  has,
  LineMatchLevel,
  label,
  levelScene,
  node,
  type Prefab,
  ref,
  sprite,
} from '../../../common/word/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import texts, { PAIRS } from './texts.ts';

const rowY = (i: number) => 400 - i * 79;

const item = (i: number, x: number, width: number, text: string, ...more: Prefab[]): Prefab =>
  node(
    `btn_${i}`,
    { at: [x, rowY(i)], size: [width, 72] },
    sprite('normal', { picture: 'common/answer', size: [width, 72] }),
    sprite('select', { picture: 'common/answer', size: [width, 72], tint: 0xffe38a, active: false }),
    label('text', text, { at: [0, 3], size: [width - 36, 56], fontSize: 32, fit: 'shrink' }),
    ...more,
  );

export default levelScene(
  {
    id: -23474,
    type: LineMatchLevel,
    level,
    texts,
    props: { graphics: ref('graphics'), graphicsFinal: ref('graphicsFinal') },
  },
  backdrop(),
  node('graphicsFinal', {}, [has(Graphics)]),
  node('graphics', {}, [has(Graphics)]),
  node('question', {}, ...PAIRS.map(([says], i) => item(i, -205, 310, says))),
  node(
    'answer',
    {},
    ...PAIRS.map((_, i) => item(i, 225, 270, '', sprite('8=good', { size: [64, 58], active: false }))),
  ),
  node('touchLayer', { size: [750, 920], at: [0, 0] }),
);
