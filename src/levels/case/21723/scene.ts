/*
 * Sets out the rooms in which the level's rules are played, on a picture of 1000 by 780 with y
 * growing downward. Names tie it to the rest: a rule's on and onto, a clue's key and the moves of
 * the solution all point at the nodes named here, so renaming one means renaming it there too.
 * What a touch does and which scene comes next is decided in the level.
 */
import {
  actor,
  broughtAlong,
  bubbleOf,
  heldUp,
  node,
  on,
  spot,
  sprite,
  standIn,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * A find given a key such as '25' shows that card's picture; one given a pair such as [150, 200]
 * only marks an area on what is drawn there already. In poser the three shadows lie on one spot
 * with only club active, and the level's pose swaps them. The flash is 1000 by 780 around its
 * middle, so at 500, 390 it covers everything.
 */
export default storyScene({
  id: -21723,
  level,
  texts,
  holder: 'scene',
  innocent: {
    1: [
      standing('tripod', spot(772, 704), { scale: 0.88, z: 1 }),
      thing('dryer', spot(744, 416), { scale: 0.58, z: 1 }),
    ],
    2: [thing('cloudy', spot(232, 464))],
    3: [thing('queue', spot(330, 478))],
  },
  scenes: {
    1: [
      thing(
        'poser',
        spot(620, 310),
        [250, 260],
        {},
        ...['club', 'turned', 'tray'].map((one) =>
          sprite(`${one}=${one}`, { at: [0, 0], active: one === 'club', inner: true }),
        ),
      ),
      standing('bed', spot(0, 0), { inner: true }),
      standIn('女士', 'lady', spot(500, 572)),
      actor('duanAn', spot(238, 700), { scale: 0.78 }),
      // What she fell with is seen at once.
      thing('hanging', spot(420, 336)),
      broughtAlong(
        thing('脖子勒痕', spot(446, 470), '18'),
        thing('钱包', spot(590, 452), '25'),
        thing('服务员衣服', spot(262, 262), '13'),
        thing('运动鞋印', spot(610, 672), '14'),
        thing('手机对话', spot(420, 668), '22'),
      ),
      thing('flash', spot(500, 390), { active: false, z: 30 }),
      heldUp('手机放大', 'chat'),
    ],
    2: [
      thing('washing', spot(500, 390)),
      standIn('服务员', 'waiter', spot(490, 694), { scale: 1.1 }),
      node('pinkTowel', { at: spot(800, 466), size: [140, 200] }),
      thing('sheep', spot(752, 640), 'sheep', {}, thing('hat', [-74, 100])),
      bubbleOf('服务员:youngMan', spot(490, 130), { size: [560, 84] }),
      broughtAlong(
        thing('没穿工衣', spot(490, 484), [150, 200]),
        thing('口袋有钱', spot(532, 560), '21'),
        thing('hisFace', spot(490, 330), [130, 120]),
        thing('毛巾污渍', spot(640, 450), '16'),
        thing('运动鞋', spot(490, 680), [170, 80]),
        thing('手腕抓痕', spot(384, 380), [100, 124]),
      ),
    ],
    3: [
      standIn('男友', 'jiaHao', spot(500, 850), { scale: 1.5 }),
      thing('mirror', spot(500, 390)),
      bubbleOf('贾豪', spot(500, 668), { size: [560, 76], under: true }),
      broughtAlong(
        thing('脸上掌印', spot(456, 400), [110, 110]),
        thing('药瓶子', spot(158, 586), '23'),
        thing('诊断书', spot(250, 300), '11'),
        thing('皮带污渍', spot(724, 556), '15'),
        thing('烂合照', spot(750, 300), '19'),
      ),
      heldUp('诊断书放大', 'diagnosis'),
      heldUp('烂合照放大', 'halfPhoto'),
    ],
    wrong: [],
    more: [],
    4: [
      actor('awake', spot(296, 610), { scale: 0.9 }),
      actor('posing', spot(704, 716), { scale: 0.92 }),
      sprite('rollers=rollers', { at: on('posing', 'face'), ownOrigin: true }),
      thing('first', spot(656, 576)),
    ],
  },
});
