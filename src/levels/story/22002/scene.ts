/*
 * Places the actors, props and choices of a story level and hands them to storyScene, together
 * with the level itself and its texts. The pieces are grouped under scene names, once as
 * `innocent` and once as `scenes`. The first and the fourth scene are both built on inBox, which
 * sets one actor and the front at fixed spots and appends whatever else it is given, so a change
 * there shows in both.
 */
import {
  actor,
  choice,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The boss in his box. */
const inBox = (boss: string, ...more: Prefab[]) => [
  actor(boss, spot(710, 630), { scale: 0.88 }),
  standing('front', spot(710, 440)),
  ...more,
];

/**
 * solution.ts finds btn1, btn2, move_1, opens, touch_1, touch_2, pen, silent, lid and touch_3 by
 * these names, so a piece renamed here has to be renamed there. The names btn1 and btn2 occur in
 * q1 and again in q3: which choice they mean depends on the scene being played. signs, returned
 * and touch_3 start inactive.
 */
export default storyScene({
  id: -22002,
  level,
  texts,
  innocent: {
    q1: [
      standing('ladder', spot(216, 730), { angle: -4, scale: 1.1 }),
      standing('sack', spot(560, 742)),
      thing('camera', spot(540, 236)),
      standing('dirty', spot(610, 430)),
    ],
    q2: [node('lamp', { at: spot(770, 470), size: [130, 170] })],
    q3: [thing('lens', spot(290, 292), 'camera')],
    q4: [thing('landline', spot(592, 410)), standing('dirtier', spot(700, 764), { scale: 1.1, z: 1 })],
  },
  scenes: {
    q1: inBox(
      'boss',
      actor('shou', spot(380, 748), { scale: 1.3 }),
      choice('btn1', spot(380, 630), '请他走正门', [280, 92]),
      choice('btn2', spot(380, 726), '开灯照着他', [280, 92]),
    ),
    q2: [
      actor('hopes', spot(460, 780), { scale: 1.5 }),
      standing('desk', spot(0, 0)),
      thing('opens', spot(460, 488)),
      thing('climbs', spot(460, 694)),
      thing('touch_1', spot(460, 591), 'award'),
      thing('move_1', spot(460, 590), 'resume'),
    ],
    q3: [
      actor('boss', spot(780, 600), { scale: 0.7 }),
      actor('girl2', spot(1100, 700), { scale: 1.02 }),
      actor('girl1', spot(-80, 700), { scale: 1.02 }),
      thing('boom', spot(500, 590)),
      actor('stops', spot(226, 736), { scale: 0.95 }),
      standing('lectern', spot(430, 706)),
      thing('touch_2', spot(430, 650), 'book'),
      sprite('pen=signs', { at: spot(486, 604), z: 2, active: false }),
      thing('pen', spot(252, 560), { z: 2 }),
      choice('btn1', spot(370, 130), '美女外卖员', [230, 92]),
      choice('btn2', spot(640, 130), '美女快递员', [230, 92]),
    ],
    q4: inBox(
      'searches',
      thing('silent', spot(790, 424)),
      sprite('phone=returned', { at: spot(656, 404), active: false }),
      standing('rings', spot(340, 330)),
      actor('bare', spot(340, 730), { scale: 1.15 }),
      thing('touch_3', spot(340, 264), 'ringing', { active: false }),
      thing('lid', spot(350, 262), { scale: 1.2, z: 2 }),
    ),
    help: [],
    food: [],
    post: [],
    hired: [
      standing('wall', spot(0, 0)),
      actor('grateful', spot(404, 700), { scale: 0.9 }),
      actor('both', spot(684, 790), { scale: 1.5 }),
    ],
  },
});
