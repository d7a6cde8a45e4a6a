/*
 * Lays out the notice board, the drawing sheet, the questions with their four answers, the rules
 * and the closing scene. The level finds these nodes by name through `dict`, so a renamed node is
 * silently skipped there. Several parts start inactive and are switched on during play, such as
 * `sighted` by `misread` and `held` by `holdUp`.
 */
import {
  actor,
  backdrop,
  cutTo,
  has,
  label,
  lastScene,
  levelScene,
  node,
  type Prefab,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/machine/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Four columns and three rows: i = 6 is column 2, row 1, at [88, 276]. Node names count from 0
 * while the printed number counts from 1, so `cell4` is sheet 5, which matters for `CELLS` in the
 * level. The tilt is a fixed pattern between -2 and 2 degrees: -2, 0, 2, -1, 1, then again.
 */
const cells = Array.from({ length: 12 }, (_, i) =>
  node(
    `cell${i}`,
    { at: [-264 + (i % 4) * 176, 384 - Math.floor(i / 4) * 108], size: [158, 96] },
    sprite('note=paper', { angle: ((i * 7) % 5) - 2 }),
    label('lbNum', String(i + 1), { at: [-58, 30], size: [40, 34], fontSize: 26, weight: 900, colour: '#E0445A' }),
  ),
);

/**
 * The label starts empty, and the level reads the answer's name back from it to compare it with
 * the right one, so each button needs exactly this one label below it.
 */
const button = (name: string, at: XY): Prefab =>
  sprite(
    name,
    { picture: 'common/answer', at, size: [262, 92] },
    label('text', '', { size: [220, 60], at: [0, 4], fontSize: 36, weight: 900 }),
  );

/**
 * `paperCat` and `portrait` share one screen spot so that the limbs meet the drawing, and `eyes`
 * come last, 40 higher, to lie on top of it. `held` and `gridParentNode` both hang directly in the
 * scene without an offset, which is why `holdUp` can use a cell's x and y for the sheet. The
 * answers step down by 98 at a height of 92, leaving 6 between them. Inside `ruleNode` the lane is
 * moved by [-72, 208] to cancel the node's own [72, -208], so the crop lines up with the backdrop.
 */
export default levelScene(
  {
    id: -22119,
    level,
    texts,
    props: { closing: [cutTo('complaint')] },
    above: [
      lastScene(
        'complaint',
        standing('paperCat', screenSpot(474, 1026)),
        node('portrait', { at: screenSpot(474, 1026), size: [440, 360] }),
        thing('eyes', screenSpot(474, 986)),
        actor('proud', screenSpot(740, 1112), { scale: 0.9 }),
        actor('hugging', screenSpot(206, 1322), { scale: 1.04 }),
        actor('boss', screenSpot(752, 1338)),
      ),
    ],
  },
  backdrop(),
  node('gridParentNode', {}, ...cells),
  actor('duanAn', [-304, -462], { scale: 0.66 }),
  sprite(
    'sighted',
    { picture: 'common/bubble', at: [-292, -122], size: [164, 104], active: false },
    label('text', '', { size: [156, 84], fontSize: 30, weight: 900 }),
  ),
  node('drawBoard', {}, thing('sheet', [72, -208]), node('drawParentNode', { at: [72, -212], size: [540, 436] })),
  node(
    'questionParentNode',
    { active: false },
    node(
      'owners',
      { at: [262, -468] },
      ...['yanLi', 'grandpa', 'grandma', 'xuKe', 'jiaHao'].map((name) => actor(name, [0, 0], { scale: 0.96 })),
    ),
    sprite('asked', { picture: 'common/bubble', at: [76, 14], size: [580, 104] }),
    label('lbQuestion', '', { at: [76, 16], size: [540, 92], fontSize: 34, weight: 900 }),
    ...[0, 1, 2, 3].map((i) => button(`btnQuestion${i}`, [-20, -92 - i * 98])),
    sprite('ok', { picture: 'common/done', at: [-300, -82], size: [44, 44] }),
    label('lbAnswerRight', '0', { at: [-256, -82], size: [40, 40], fontSize: 32, weight: 900 }),
    sprite('no', { picture: 'common/cw', at: [-300, -134], size: [44, 44] }),
    label('lbAnswerError', '0', { at: [-256, -134], size: [40, 40], fontSize: 32, weight: 900 }),
  ),
  node('drawFlayNode', { at: [0, 270] }),
  node('held', { size: [280, 200], active: false }, sprite('note=near', { size: [280, 200], inner: true })),
  sprite(
    'wordBg',
    { picture: 'common/pill', at: [72, 58], size: [420, 62], tint: 0x5b4a72, active: false },
    label('lbWord', '', { size: [390, 54], fontSize: 34, weight: 900, colour: '#FFFFFF' }),
  ),
  node('clockParentNode', { at: [-304, 56] }, sprite('clock=clockNode')),
  label('lbTime', '', {
    at: [-304, -6],
    size: [80, 50],
    fontSize: 34,
    weight: 900,
    colour: '#FFFFFF',
    outline: { colour: '#3D2436', width: 4 },
  }),
  label('lbBeginTime', '', {
    at: [72, -200],
    size: [200, 200],
    fontSize: 150,
    weight: 900,
    colour: '#E0445A',
    active: false,
  }),
  node('pres', { active: false }, node('drawItemNode', { size: [540, 436], active: false }, [has(Graphics)])),
  node(
    'ruleNode',
    { at: [72, -208], size: [564, 464], active: false, z: 60 },
    standing('before=lane', [-72, 208]),
    actor('asksXu', [46, -222], { scale: 1.24 }),
    sprite('rules=rulesSheet', { at: [-72, 470], ownOrigin: true }),
    label('rules', '一共12样，一样只给四秒\n段安会念错，别被带跑\n起风后认五张，全对才算', {
      at: [-72, 494],
      size: [540, 124],
      fontSize: 32,
    }),
    sprite(
      'btnRule',
      { picture: 'common/answer', at: [-72, 378], size: [250, 88] },
      label('text', '拿笔', { size: [240, 70], at: [0, 4], fontSize: 42, weight: 900 }),
    ),
  ),
);
