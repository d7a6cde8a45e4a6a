import { backdrop, levelScene } from '../../../common/level/levelScene.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { label, node, type Prefab, ref, sprite, with_ } from '../../../engine/scene/prefab.ts';
import Level from './index.ts';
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
  { id: -23474, type: Level, texts, props: { graphics: ref('graphics'), graphicsFinal: ref('graphicsFinal') } },
  backdrop(),
  node('graphicsFinal', {}, [with_(Graphics)]),
  node('graphics', {}, [with_(Graphics)]),
  node('question', {}, ...PAIRS.map(([says], i) => item(i, -205, 310, says))),
  node(
    'answer',
    {},
    ...PAIRS.map((_, i) => item(i, 225, 270, '', sprite('8=good', { size: [64, 58], active: false }))),
  ),
  node('touchLayer', { size: [750, 920], at: [0, 0] }),
);
