import {
  actor,
  choice,
  closeUp,
  highlight,
  label,
  node,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const comments = (name: string, texts: string[]) =>
  node(
    name,
    { active: false },
    ...texts.map((text, i) =>
      sprite(
        String(i),
        { picture: 'common/pill', at: [i % 2 ? 60 : -60, -620], size: [480, 74], tint: 0xffffff },
        label('text', text, { size: [440, 56], fontSize: 30 }),
      ),
    ),
  );
const rich = actor('rich', spot(760, 716), { scale: 0.84 });
const mum = actor('nuoMum', spot(430, 716), { scale: 0.84 });
const granny = actor('granny', spot(250, 716), { scale: 0.84 });

export default storyScene({
  id: -21789,
  level,
  texts,
  backs: { scene3: 'scene1' },
  scenes: {
    scene1: [
      thing('touch_camera', spot(220, 170), 'camera', {}, highlight(150)),
      thing('touch_hold1', spot(590, 690), '25', {}, highlight(150, 80)),
      granny,
      thing('touch_stick', spot(350, 686), '20', {}, highlight(140)),
      thing('touch_knee', spot(262, 660), '23', {}, highlight(80)),
      mum,
      thing('touch_face', spot(430, 440), [100, 90], {}, highlight(130)),
      thing('touch_smallPaper', spot(462, 590), 'bill'),
      rich,
    ],
    scene2: [
      thing('touch_redLight', spot(830, 250), 'light', {}, highlight(110, 160)),
      thing('touch_wheel', spot(740, 620), [96, 90], {}, highlight(120)),
      thing('touch_broken', spot(444, 560), 'dent', {}, highlight(110)),
      actor('caller=man', spot(660, 560), { scale: 0.62, active: false }),
      thing('touch_phone', spot(700, 390), [80, 80], { active: false }, highlight(100)),
      thing('touch_hold2', spot(390, 690), '19', {}, highlight(150, 80)),
      actor('walker=walkingOld', spot(190, 716), { scale: 0.84 }),
      sprite('view=view', { at: [0, 20], z: 7 }),
    ],
    scene3: [
      granny,
      mum,
      rich,
      node('black', { active: false, z: 8 }, sprite('ink', { picture: 'common/ink', size: [1000, 780], opacity: 170 })),
      node(
        'columns',
        { z: 9 },
        comments('word1', [
          '八块买个清净，值',
          '我那双鞋才九块九',
          '他赔了，我们看什么',
          '奶奶同款鞋跟，求链接',
          '开发票的才是狠人',
        ]),
        comments('word2', [
          '坑不赔，凭什么他赔',
          '车都没动，动的是奶奶',
          '八块也是钱，能买四个包子',
          '支持，坑出一半',
          '鞋跟：有人问过我吗',
        ]),
      ),
      choice('touch_accept', spot(350, 260), '赔钱', [200, 92]),
      choice('touch_reject', spot(640, 260), '不赔钱', [200, 92]),
    ],
    six: [actor('poor', spot(610, 716), { scale: 0.86 }), actor('happyGran', spot(390, 716), { scale: 0.86 })],
  },
  above: [closeUp('touch_bigPaper', sprite('bigBill=bigBill'))],
});
