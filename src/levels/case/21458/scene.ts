/*
 * Places people, clues, covers and answers for each scene of the level. The names are shared with
 * the rules in index.ts: a clue such as touch_scar2 is found under that name, and plaster6, blank8
 * or dark1 are what the rules hide, so neither side can be renamed alone. Clues on a person hang
 * on a part of the body, such as `face` or `leftArm`, and not on a fixed spot. In a name like
 * plaster=plaster6 the picture stands on the left and the node's own name on the right, which lets
 * one picture serve several scenes. The two knocking scenes share `door`, the two talks share
 * `remembered`.
 */
import {
  actor,
  areaOn,
  bubbleOf,
  choice,
  clueOn,
  either,
  highlight,
  node,
  on,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Which of them wore which in the car? */
const remembered = (scene: number): Prefab[] => [
  thing(`blank${scene}`, spot(216, 640), 'blank'),
  thing(`zhong${scene}`, spot(784, 640), 'zhong'),
];
/** Whoever is behind it goes on knocking. */
const door: readonly Prefab[] = [
  sprite('thud=effect', { at: spot(470, 600), active: false }),
  thing('touch_eye', spot(500, 250), 'eye', { active: false }),
];

/**
 * Some numbers depend on the drawings. The taxi is enlarged by 1.22 and shifted by -124, so its
 * free seat, drawn at x 562, comes out at 562 * 1.22 - 124, about 562 again, which is where `seat`
 * lies. The dark shapes in scene 3 share the spots of their clues; only `snake` stands at 0, 0
 * with its own origin, since its drawing already contains its place. In 6 and 8 the door plate
 * `wide` comes after the people and before bubbles and tiles. `laid` is a child of touch_rope2,
 * because the level shows it by the path touch_rope2/laid.
 */
export default storyScene({
  id: -21458,
  level,
  texts,
  holder: 'scene',
  innocent: {
    2: [thing('charm', spot(720, 592), { z: 5 }), node('quiet2', { at: spot(500, 260), size: [130, 130] })],
    3: [thing('iou', spot(742, 396))],
    // None of them was in the car.
    6: [
      node('disguise', { at: spot(336, 500), size: [250, 420] }),
      node('rider', { at: spot(664, 500), size: [250, 420] }),
      node('quiet6', { at: spot(505, 300), size: [110, 130] }),
    ],
    8: [
      node('pyjamas', { at: spot(470, 590), size: [110, 130] }),
      node('quiet8', { at: spot(730, 380), size: [150, 150] }),
      node('upstairs', { at: spot(290, 550), size: [100, 120] }),
    ],
  },
  scenes: {
    1: [
      standing('taxi', spot(-124, 29), { scale: 1.22 }),
      actor('girl', spot(384, 612), { scale: 1.05, by: 'lap' }),
      actor('boy', spot(740, 612), { scale: 1.05, by: 'lap' }),
      thing('seat', spot(562, 596), { angle: 6, scale: 1.2 }),
      choice('touch_getinto', spot(330, 728), '上车'),
      choice('touch_notgetinto', spot(670, 728), '不上'),
    ],
    2: [
      actor('unasked', spot(500, 568)),
      actor('mei', spot(500, 696)),
      actor(
        'mirrorGirl',
        spot(316, 630),
        { scale: 1.06 },
        clueOn('touch_girltattoo', 'leftArm'),
        clueOn('touch_girlsmile', 'face', 130),
      ),
      actor(
        'mirrorBoy',
        spot(684, 630),
        { scale: 1.06 },
        clueOn('touch_boytattoo', 'rightArm'),
        clueOn('touch_scar', 'face', 100),
      ),
      sprite('windscreen=windscreen'),
      bubbleOf('红姐:woman', spot(380, 130), { size: [420, 96] }),
      bubbleOf('白哥:youngMan', spot(620, 130), { size: [420, 96] }),
    ],
    3: [
      thing('touch_knife', spot(280, 520), '111', {}, highlight(150)),
      thing('touch_blood', spot(760, 210), '112', {}, highlight(150)),
      thing('touch_rope', spot(520, 270), [130, 250], {}, highlight(170)),
      sprite('fish=dark1', { at: spot(280, 520), opacity: 205 }),
      sprite('cake=dark2', { at: spot(760, 210), opacity: 225 }),
      sprite('snake=dark3', { at: spot(0, 0), ownOrigin: true, opacity: 235 }),
      thing('torch', spot(226, 640), { z: 6 }),
      thing('touch_phone', spot(700, 610), 'phone', { active: false }),
    ],
    4: [thing('touch_app', spot(500, 350), 'app', { active: false })],
    info1: [],
    5: door,
    6: [
      actor('unasked', spot(505, 560), { scale: 0.8 }),
      actor('courier', spot(664, 800), { scale: 1.26 }),
      standing('plaster=bandaged', on('courier', 'rightArm'), { scale: 1.26 }),
      actor(
        'visitor',
        spot(346, 800),
        { scale: 1.26 },
        areaOn('touch_tattoo2', 'leftArm', highlight(110), sprite('plaster=plaster6')),
        clueOn('touch_scar2', 'face'),
        areaOn('touch_borken', 'rightArm', highlight(90), sprite('torn=torn', { at: [-20, 4], angle: 8 })),
        clueOn('touch_knife2', 'rightHand', 120),
      ),
      sprite('spyhole=wide'),
      bubbleOf('白哥:youngMan', spot(400, 130), { size: [480, 92] }),
      bubbleOf('骑手:man', spot(600, 130), { size: [480, 92] }),
      ...remembered(6),
      ...either(['touch_opendoor', '开门签收'], ['touch_closedoor', '放门口吧']),
    ],
    7: door,
    8: [
      actor('unasked', spot(730, 610), { scale: 0.84 }),
      actor('neighbour', spot(290, 640), { scale: 0.84 }),
      actor(
        'weeping',
        spot(470, 800),
        { scale: 1.34 },
        areaOn('touch_tattoo3', 'leftArm', highlight(110), sprite('plaster=plaster8')),
        // The stamp is on her forehead, the tiles have left their marks below it.
        areaOn(
          'tearful',
          'face',
          thing('touch_scar3', [-6, -34], [130, 66], {}, highlight(110)),
          thing('touch_blood2', [8, 42], [130, 86], {}, highlight(100)),
        ),
      ),
      thing(
        'touch_rope2',
        spot(690, 560),
        'led',
        {},
        highlight(170),
        sprite('laid=laid', { at: [4, 4], angle: 4, active: false, inner: true }),
      ),
      sprite('spyhole=wide'),
      sprite('peng=peng', { at: spot(590, 272), active: false }),
      bubbleOf('红姐:woman', spot(500, 130), { size: [480, 92] }),
      ...remembered(8),
      ...either(['touch_opendoor2', '开门打一圈'], ['touch_closedoor2', '车上就够四个']),
    ],
    tea: [],
    wash: [],
    info3: [],
    hall: [
      standing('seat3', spot(650, 560)),
      actor('driver3', spot(650, 486), { scale: 0.62, by: 'lap' }),
      actor('ghost', spot(490, 620), { scale: 1.16 }),
      actor('red3', spot(290, 590), { scale: 0.72, by: 'lap' }),
      actor('white3', spot(738, 620), { scale: 0.72, by: 'lap' }),
      ...['driver3', 'red3', 'white3'].map((who) => standing(`strips=strips-${who}`, on(who, 'face'), { scale: 0.7 })),
      standing('table', spot(500, 610), { scale: 0.86 }),
      sprite('spyhole=spyhole'),
      thing('ours', spot(282, 722)),
    ],
  },
});
