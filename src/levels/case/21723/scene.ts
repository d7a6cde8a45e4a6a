import {
  actor,
  broughtAlong,
  bubbleOf,
  heldUp,
  spot,
  sprite,
  standIn,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default storyScene({
  id: -21723,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [
      standIn('女士', 'lady', spot(560, 532)),
      actor('duanAn', spot(250, 716), { scale: 0.84 }),
      broughtAlong(
        thing('脖子勒痕', spot(500, 496), '18'),
        thing('钱包', spot(740, 650), '25'),
        thing('服务员衣服', spot(770, 270), '13'),
        thing('运动鞋印', spot(430, 670), '14'),
        thing('手机对话', spot(600, 640), '22'),
      ),
      heldUp('手机放大', 'chat'),
    ],
    2: [
      standIn('服务员', 'waiter', spot(480, 694), { scale: 1.06 }),
      bubbleOf('服务员:youngMan', spot(480, 170), { size: [560, 84] }),
      broughtAlong(
        thing('没穿工衣', spot(480, 500), [120, 90]),
        thing('口袋有钱', spot(532, 560), '21'),
        thing('毛巾污渍', spot(730, 396), '16'),
        thing('运动鞋', spot(480, 672), [170, 80]),
        thing('手腕抓痕', spot(370, 506), '24'),
      ),
    ],
    3: [
      standIn('男友', 'jiaHao', spot(480, 694), { scale: 1.06 }),
      bubbleOf('贾豪', spot(480, 170), { size: [560, 84] }),
      broughtAlong(
        thing('脸上掌印', spot(508, 406), '20'),
        thing('药瓶子', spot(256, 580), '23'),
        thing('诊断书', spot(250, 400), '11'),
        thing('皮带污渍', spot(740, 600), '15'),
        thing('烂合照', spot(740, 370), '19'),
      ),
      heldUp('诊断书放大', 'diagnosis'),
      heldUp('烂合照放大', 'halfPhoto'),
    ],
    wrong: [],
    4: [
      actor('awake', spot(350, 712), { scale: 0.96 }),
      actor('posing', spot(670, 712), { scale: 0.96 }),
      sprite('blurred=blurred', { at: spot(500, 380), active: false, z: 9 }),
    ],
  },
});
