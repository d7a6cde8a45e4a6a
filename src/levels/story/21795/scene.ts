import {
  actor,
  choice,
  counter,
  highlight,
  label,
  node,
  spot,
  sprite,
  storyScene,
  talkBubble,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const tools = [1, 2, 3, 4].map((n, i) =>
  thing(`touch_2_${n}`, spot(270 + i * 155, 650), `tool${n}`, { active: false }),
);

export default storyScene({
  id: -21795,
  level,
  texts,
  scenes: {
    scene1: [
      actor('trapped', spot(290, 700), { scale: 0.78 }),
      actor('trapped2', spot(700, 704), { scale: 0.78 }),
      thing('touch_1_1', spot(262, 210), '1', {}, highlight(120)),
      thing('touch_1_2', spot(800, 420), [180, 300], {}, highlight(190, 330)),
      thing('touch_1_3', spot(560, 396), '3', {}, highlight(130)),
      thing('touch_1_4', spot(420, 400), '4', {}, highlight(100)),
    ],
    scene2: [
      sprite('shelf=shelf', { at: spot(640, 250) }),
      sprite('bucket=bucket', { at: spot(640, 190) }),
      actor('role1', spot(400, 600), { scale: 0.8 }),
      ...[1, 2, 3, 4].map((n) => actor(`spine${n}`, spot(560, 400), { active: false })),
      ...tools,
    ],
    scene3: [
      actor('hurt', spot(352, 700), { scale: 0.86 }),
      actor('thinker', spot(620, 706), { scale: 0.82 }),
      thing('touch_3_1', spot(352, 640), [110, 80], {}, highlight(130, 100)),
      thing('touch_3_3', spot(352, 470), [100, 90], {}, highlight(120)),
      thing('touch_3_4', spot(480, 610), '14', {}, highlight(100)),
      thing('touch_3_5', spot(230, 680), 'book'),
      thing('touch_3_2', spot(620, 560), '12', { active: false }, highlight(110)),
      thing('move_3_2', spot(620, 580), 'pocket'),
      thing('touch_3_5_big', spot(500, 400), 'page', { active: false, z: 9 }, highlight(340, 260)),
      thing('touch3', spot(800, 400), '3', { active: false }),
      sprite('guo=guo', { at: spot(782, 712), ownOrigin: true, scale: 0.9, active: false }),
      choice('touch1', spot(410, 250), '背', [150, 92]),
      choice('touch2', spot(590, 250), '不背', [170, 92]),
      talkBubble('talk', spot(470, 330), -60, [380, 100]),
    ],
  },
  more: [
    node(
      'time',
      { at: [-290, 410], size: [130, 60] },
      sprite('plate', { picture: 'common/pill', size: [130, 60], tint: 0xe0445a }),
      label('text', '180', { size: [110, 50], fontSize: 38, weight: 900, colour: '#FFFFFF' }),
    ),
    counter('count'),
    actor('baozha', [0, 105], { active: false, z: 20, scale: 2.4 }),
  ],
});
