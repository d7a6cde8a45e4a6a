import { actor, bubbleOf, choice, type Prefab, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const talks = (who: Parameters<typeof bubbleOf>[0]) => bubbleOf(who, spot(480, 150), { size: [560, 90] });
const two = (one: [string, string], other: [string, string]): Prefab[] => [
  choice(one[0], spot(330, 640), one[1]),
  choice(other[0], spot(670, 640), other[1]),
];
const knock = (x: number, y: number): Prefab => sprite('thud=effect', { at: spot(x, y), active: false, z: 9 });

export default storyScene({
  id: -21663,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [
      actor('teacher', spot(640, 690), { scale: 0.9 }),
      actor('boy', spot(240, 690), { scale: 0.9 }),
      ...two(['touch_back', '回头'], ['touch_leave', '离开']),
    ],
    2: [
      actor('npc', spot(480, 690), { scale: 1.04 }),
      thing('touch_card', spot(560, 470), 'folded'),
      thing('touch_medicine', spot(330, 480), '40'),
      thing('touch_ribbon', spot(620, 360), '21'),
      thing('touch_sack', spot(740, 620), '20'),
      thing('touch_card_big', spot(500, 390), 'cardBig', { active: false, z: 9 }),
      talks('船员:youngMan'),
      ...two(['touch_goroom', '回房间'], ['touch_near', '走近看看']),
    ],
    3: [knock(200, 250)],
    4: [knock(254, 420), thing('touch_door', spot(500, 400), 'cabinDoor', { active: false })],
    '4b': [
      actor('butler', spot(480, 690), { scale: 1.04 }),
      thing('touch_hair', spot(480, 298), [150, 76]),
      thing('touch_borken', spot(740, 330), '23'),
      thing('touch_wine', spot(590, 480), '22'),
      thing('touch_paint', spot(372, 520), '19'),
      talks('管家:man'),
      ...two(['touch_yes', '喝'], ['touch_no', '不喝']),
    ],
    5: [
      thing('touch_window', spot(510, 190), [190, 190]),
      thing('touch_pillow', spot(480, 380), '36'),
      thing('touch_brokencup', spot(760, 420), '34'),
      thing('touch_footprint', spot(460, 650), '35'),
    ],
    6: [
      knock(254, 420),
      sprite('hello=hello', { at: spot(500, 190), active: false }),
      actor('singer1=mate1', spot(290, 680), { scale: 0.9, active: false }),
      actor('singer3=mate2', spot(710, 680), { scale: 0.9, active: false }),
      actor('crew', spot(500, 690), { scale: 1.04, active: false }),
      thing('touch_door2', spot(500, 400), 'cabinDoor', { active: false }),
    ],
    7: [],
    choir: [
      actor('singer1', spot(260, 700), { scale: 0.9 }),
      actor('singer2', spot(500, 710), { scale: 0.9 }),
      actor('singer3', spot(740, 700), { scale: 0.9 }),
    ],
  },
});
