import { actor, bubbleOf, choice, type Prefab, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const two = (one: [string, string], other: [string, string]): Prefab[] => [
  choice(one[0], spot(330, 640), one[1]),
  choice(other[0], spot(670, 640), other[1]),
];
/** Through the spyhole one sees half a person. */
const outside = (figure: string): Prefab => actor(figure, spot(500, 640), { scale: 1 });
/** Whoever is behind it goes on knocking. */
const door: readonly Prefab[] = [
  sprite('thud=effect', { at: spot(500, 580), active: false }),
  thing('touch_eye', spot(500, 400), 'eye', { active: false }),
];

export default storyScene({
  id: -21458,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [actor('mei', spot(260, 700), { scale: 0.84 }), ...two(['touch_getinto', '上车'], ['touch_notgetinto', '不上'])],
    2: [
      actor('girl', spot(320, 740), { scale: 1 }),
      actor('boy', spot(680, 740), { scale: 1 }),
      sprite('dash=dash', { at: spot(500, 730) }),
      thing('touch_girltattoo', spot(246, 560), '107'),
      thing('touch_boytattoo', spot(766, 560), '108'),
      thing('touch_girlsmile', spot(320, 440), [130, 90]),
      thing('touch_scar', spot(704, 478), '110'),
      bubbleOf('红姐:woman', spot(380, 190), { size: [420, 96] }),
      bubbleOf('白哥:youngMan', spot(620, 190), { size: [420, 96] }),
    ],
    3: [
      thing('touch_knife', spot(280, 330), '111'),
      thing('touch_blood', spot(700, 330), '112'),
      thing('touch_rope', spot(420, 560), '113'),
      thing('touch_phone', spot(720, 590), 'phone', { active: false }),
    ],
    4: [thing('touch_app', spot(430, 250), 'app', { active: false })],
    info1: [],
    5: door,
    6: [
      outside('visitor'),
      thing('touch_scar2', spot(548, 372), '115'),
      thing('touch_tattoo2', spot(396, 540), '116'),
      thing('touch_knife2', spot(656, 304), '117'),
      thing('touch_borken', spot(452, 466), '118'),
      bubbleOf('白哥:youngMan', spot(500, 150), { size: [480, 92] }),
      ...two(['touch_opendoor', '开门'], ['touch_closedoor', '不开']),
    ],
    7: door,
    8: [
      outside('weeping'),
      thing('touch_tattoo3', spot(412, 530), '119'),
      thing('touch_rope2', spot(650, 560), '121'),
      thing('touch_scar3', spot(458, 350), '120'),
      thing('touch_blood2', spot(534, 282), '122'),
      bubbleOf('红姐:woman', spot(500, 150), { size: [480, 92] }),
      ...two(['touch_opendoor2', '开门'], ['touch_closedoor2', '不开']),
    ],
    tea: [],
    info3: [
      sprite('players=wall', { size: [1000, 780], active: false }),
      bubbleOf('白帕', spot(560, 180), { size: [560, 96] }),
    ],
  },
});
