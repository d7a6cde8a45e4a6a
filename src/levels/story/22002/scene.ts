import { actor, choice, type Prefab, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The two of them with the desk between; he cannot help tidying it while he answers. */
const interview = (...more: Prefab[]) => [
  actor('shou', spot(290, 690), { scale: 0.84 }),
  actor('boss', spot(730, 690), { scale: 0.84 }),
  actor('dog', spot(170, 730), { scale: 0.9 }),
  sprite('desk2=desk', { at: spot(510, 690) }),
  ...more,
];

export default storyScene({
  id: -22002,
  level,
  texts,
  backs: { q2: 'q1', q3: 'q1', q4: 'q1' },
  scenes: {
    q1: interview(
      sprite('mess=mess', { at: spot(510, 608), ownOrigin: true }),
      choice('btn1', spot(510, 290), '请他走正门', [280, 92]),
      choice('btn2', spot(510, 410), '问他要不要帮手', [300, 92]),
    ),
    q2: interview(
      sprite('less=less', { at: spot(510, 608), ownOrigin: true }),
      thing('touch_1', spot(510, 420), 'award'),
      thing('move_1', spot(510, 400), 'resume'),
    ),
    q3: [
      actor('girl1', spot(930, 700), { scale: 0.84 }),
      actor('girl2', spot(1200, 700), { scale: 0.84 }),
      actor('boss', spot(830, 716), { scale: 0.8 }),
      actor('shou', spot(190, 716), { scale: 0.8 }),
      thing('touch_2', spot(505, 660), 'book', { active: false }),
      choice('btn1', spot(350, 270), '美女外卖员', [230, 92]),
      choice('btn2', spot(640, 270), '美女快递员', [230, 92]),
    ],
    q4: interview(
      sprite('clean=clean', { at: spot(510, 608), ownOrigin: true }),
      sprite('quiet=quiet', { at: spot(500, 588) }),
      thing('touch_3', spot(500, 588), 'ringing', { active: false }),
    ),
    help: [],
    food: [],
    post: [],
    hired: [
      actor('guard', spot(380, 716), { scale: 0.9 }),
      actor('boss', spot(640, 716), { scale: 0.9 }),
      actor('dog', spot(210, 720), { scale: 0.9 }),
    ],
  },
});
