/*
 * Sets out the pieces of two playable scenes and of the closing picture, by joining picture keys
 * to names and positions. The rules in index.ts then show, hide and move these pieces by name, so
 * both files have to agree on them. Whatever appears in more than one scene comes from a shared
 * constant or function and keeps its place between the days.
 */
import {
  actor,
  areaOn,
  bubbleOf,
  choice,
  closeUp,
  highlight,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Used for rider, rider2 and full. Tying the strap swaps rider2 for full, and any difference in
 * place or scale would show as a jump. `bgwaits` has the same numbers written out.
 */
const RIDER = { at: spot(488, 716), scale: 0.84 };
/**
 * The areas touch_1_6 and still lie over the rock but have their own numbers, and do not follow
 * it.
 */
const ROCK = { at: spot(716, 590) };
/**
 * A function, so that each of the three figures gets a sprite of its own. rider2 has none: his air
 * has leaked out.
 */
const puff = () => sprite('puff=puff', { at: [0, 0], ownOrigin: true, inner: true });
/** Who is up there counts the days. */
const above = () => bubbleOf('救援队:man', spot(600, 66), { size: [440, 100], tail: -180 });
/** Whoever looks on knows something. */
const bystanders = () => [
  sprite('lizard=lizard', { at: spot(654, 266) }),
  standing('thorny=thorny', spot(216, 586)),
  node('team', { at: spot(324, 226), size: [150, 110] }),
  node('bowl', { at: spot(372, 446), size: [96, 100] }),
  node('sign', { at: spot(500, 286), size: [150, 70] }),
];

/**
 * Several pieces share a place because one takes over from another. pinned at 540, 682 is pulled
 * by -84 and 4 and ends at 456, 678, exactly where touch_1_3 appears; y counts downwards here but
 * upwards in moveBy. On leaving the second scene, knife and move2_1 replace touch_2_3 and
 * touch_2_2 in the same way.
 */
export default storyScene({
  id: -22003,
  level,
  texts,
  scenes: {
    scene1: [
      above(),
      actor(
        'rider',
        RIDER.at,
        { scale: RIDER.scale },
        puff(),
        areaOn('brow', 'eyes', sprite('shades=shades', { at: [0, 0] })),
      ),
      // Only its end shows under the rock.
      thing('pinned', spot(540, 682), 'mobile', { scale: 1.15 }),
      sprite('boulder=boulder', ROCK),
      thing('touch_1_1', spot(583, 527), [90, 70], {}, highlight(110)),
      thing('touch_1_6', spot(770, 580), [160, 170], {}, highlight(220)),
      thing('touch_1_7', spot(472, 458), [96, 90], {}, highlight(120)),
      thing('touch_1_4', spot(730, 430), '14', {}, highlight(100)),
      thing('touch_1_5', spot(250, 640), '17', {}, highlight(140)),
      thing('touch_1_2', spot(340, 680), '21', {}, highlight(90)),
      thing('touch_1_3', spot(456, 678), 'mobile', { scale: 1.15, active: false }),
    ],
    scene2: [
      above(),
      actor('slack=rider2', RIDER.at, { scale: RIDER.scale }),
      actor('rider=full', RIDER.at, { scale: RIDER.scale, active: false }, puff()),
      node('hiss', { at: spot(604, 462), size: [100, 84] }),
      thing('touch_2_1', spot(585, 526), '16', {}, highlight(130)),
      sprite('boulder=boulder2', ROCK),
      sprite('tight=item_1', { at: spot(551, 526), active: false }),
      sprite('leak=leak', { at: spot(601, 468) }),
      thing('backpack', spot(250, 640), '17'),
      thing('touch_2_2', spot(250, 612), '19', {}, highlight(120)),
      // Where they were left yesterday.
      thing('cup', spot(340, 680), '21'),
      thing('phone', spot(690, 226), 'mobile', { scale: 1.15 }),
      thing('touch_2_3', spot(412, 690), '15', {}, highlight(100)),
      thing('knife', spot(412, 690), '15', { active: false, z: 5 }),
      thing('move2_1', spot(250, 612), '19', { active: false, z: 5 }),
      choice('touch_2_4', spot(276, 322), '等待救援', [220, 84]),
      choice('touch_2_5', spot(728, 322), '切割手臂', [220, 84]),
    ],
    waits: [],
    flies: [],
  },
  innocent: {
    scene1: [...bystanders(), node('tail', { at: spot(358, 630), size: [90, 140] })],
    scene2: [
      ...bystanders(),
      node('hungry', { at: spot(796, 222), size: [150, 110] }),
      node('still', { at: spot(760, 590), size: [200, 190] }),
    ],
  },
  above: [
    closeUp('touch_1_3_big', sprite('big=big')),
    lastScene(
      'lunch',
      standing('queue', screenSpot(690, 940)),
      standing('line', screenSpot(316, 850)),
      actor('eats', screenSpot(316, 850), { scale: 1.4, by: 'lap' }),
      actor('free', screenSpot(424, 1430), { scale: 1.24 }, puff()),
    ),
  ],
});
