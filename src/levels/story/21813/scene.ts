import {
  actor,
  areaOn,
  choice,
  closeUp,
  highlight,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Whoever knocks at the window stands in the pond, behind the frame. */
const window = (who: string, ...things: Prefab[]) => [
  actor(who, spot(560, 690), { scale: 0.9, active: false }),
  ...things,
  sprite('frame=frame'),
];
const clue = (name: string, at: XY, look: string | XY, size = 100) =>
  thing(name, at, look, { active: false }, highlight(size));

export default storyScene({
  id: -21813,
  level,
  texts,
  backs: { pond2: 'pond1', pond3: 'pond1', decision: 'pond1' },
  scenes: {
    scene0: [
      sprite('truck=smallTrucks', { at: spot(500, 250), scale: 0.12, active: false }),
      thing('touch_lipPrint', spot(500, 130), 'mirror', {}, highlight(200, 90)),
      actor('wife', spot(255, 770), { scale: 1.02 }),
      actor(
        'husband',
        spot(745, 770),
        { scale: 1.02 },
        areaOn('ear', 'face', sprite('lit=calling', { at: [-72, 6], active: false })),
      ),
      thing('touch_hair', spot(366, 380), 'curl', {}, highlight(90)),
      thing('touch_chair', spot(170, 580), [90, 120], {}, highlight(120, 150)),
      thing('touch_smallPaper', spot(590, 640), 'slip'),
      sprite('dash=dash', { at: spot(500, 800) }),
    ],
    pond1: window(
      'outside',
      clue('touch_tension', spot(560, 430), [110, 90], 130),
      clue('touch_outSide', spot(410, 580), 'leaf', 150),
      thing('touch_lightPhone', spot(700, 540), 'lit', { active: false }),
    ),
    pond2: window(
      'seller',
      sprite('bunch=balloons', { at: spot(740, 250), active: false }),
      clue('touch_rope', spot(560, 570), 'coil'),
      clue('touch_bottle', spot(430, 570), 'bottle', 120),
      clue('touch_hole', spot(330, 300), 'popped'),
    ),
    pond3: window(
      'cook',
      clue('touch_whiteClothes', spot(560, 560), [90, 90], 120),
      clue('touch_hammer', spot(700, 500), '13', 130),
      clue('touch_scar', spot(560, 420), [110, 80], 130),
    ),
    decision: [
      actor('outside=a', spot(340, 680), { scale: 0.74 }),
      actor('seller=b', spot(510, 680), { scale: 0.74 }),
      actor('cook=c', spot(680, 680), { scale: 0.74 }),
      sprite('frame=frame'),
      sprite('water=movingWater', { at: [0, -840] }),
      choice('touch_button1', spot(320, 250), '相信TA', [170, 92]),
      choice('touch_button2', spot(510, 250), '相信TA', [170, 92]),
      choice('touch_button3', spot(700, 250), '相信TA', [170, 92]),
    ],
    collar: [],
    hole: [],
    up: [],
  },
  above: [closeUp('touch_bigPaper', sprite('policy=policy')), closeUp('touch_messagePhone', sprite('chat=chat'))],
});
