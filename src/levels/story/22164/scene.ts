import {
  actor,
  closeUp,
  clue,
  highlight,
  label,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const lies = actor('husband=item_2_1', spot(500, 690), { scale: 0.94 });

/** Which of the two endings this is. */
const verdictNamed = (text: string): Prefab =>
  label('titleName', text, {
    at: spot(500, 130),
    fontSize: 46,
    weight: 900,
    colour: '#FFFFFF',
    outline: { colour: '#3D2436', width: 10 },
  });

export default storyScene({
  id: -22164,
  level,
  texts,
  backs: { scene2: 'scene1', verdict: 'scene1' },
  scenes: {
    scene1: [
      thing('touch_1_1', spot(220, 190), '1'),
      clue('touch_1_11', 930, 480, '7', 110, { active: false }),
      thing('touch_1_111', spot(930, 490), 'fridge'),
      actor('man2=a', spot(260, 640), { scale: 0.8 }),
      clue('touch_1_8', 312, 520, [72, 72], 90),
      actor('man3=b', spot(470, 620), { scale: 0.78 }),
      clue('touch_1_5', 512, 478, [72, 80], 90),
      actor('man5=c', spot(670, 620), { scale: 0.78 }),
      sprite('belly=belly', { at: spot(670, 500) }),
      clue('touch_1_9', 670, 366, [100, 70], 120),
      clue('touch_1_4', 670, 496, [80, 66], 100),
      clue('touch_1_2', 736, 520, '2', 100),
      actor('man4=22', spot(850, 660), { scale: 0.82, active: false }),
      thing('touch_1_12', spot(906, 560), '12', { active: false }, highlight(100)),
      thing('move_1_12', spot(906, 560), 'purse', { active: false }),
      thing('touch_1_13', spot(800, 540), '13', { active: false }),
      thing('move_1_13', spot(800, 540), 'fist', { active: false }),
      lies,
      clue('touch_1_3', 430, 632, '3', 80),
      clue('touch_1_6', 250, 700, '6', 150),
      clue('touch_1_7', 680, 716, '9', 200),
      clue('touch_1_10', 100, 640, '10', 160),
      thing('item_110', spot(100, 330), 'mobile', { active: false }),
      thing('move_1_110', spot(100, 330), 'robes'),
    ],
    scene2: [
      actor('man2=item_2_2', spot(240, 600), { scale: 0.74 }),
      actor('man3=item_2_3', spot(410, 600), { scale: 0.74 }),
      actor('man5=item_2_5', spot(580, 600), { scale: 0.74 }),
      actor('man4=item_2_4', spot(750, 600), { scale: 0.74 }),
      lies,
      ...[3, 5, 1, 2, 4].map((i, k) => thing(`card_${i}`, spot(250 + k * 125, 120), `tag${i}`, { z: 5 })),
    ],
    verdict: [],
    true: [verdictNamed('真结局')],
    false: [verdictNamed('假结局')],
    wrong: [],
  },
  above: [closeUp('touch_1_1_big', sprite('month=month')), closeUp('touch_1_13_big', sprite('chart=chart'))],
});
