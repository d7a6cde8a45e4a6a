/*
 * Lays out the questioning story, from four suspects at the first scene through one scene for each
 * who is heard to the last picture, and hands it to storyScene with the level and its texts. The
 * node names are what the moves in solution.ts tap and drag, so a name changed here has to change
 * there. Later entries in a list lie over earlier ones unless z says otherwise.
 */
import {
  actor,
  broughtAlong,
  bubbleOf,
  heldUp,
  node,
  type Prefab,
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
 * The two at the back are drawn at 0.64 and the two in front at 0.7, which keeps them apart in
 * depth.
 */
const behind = { scale: 0.64 };
/** Whoever is questioned stands in the middle, large. */
const heard = (figure: string, speaker: Parameters<typeof bubbleOf>[0], x = 480): Prefab[] => [
  actor(figure, spot(x, 694), { scale: 1.04 }),
  bubbleOf(speaker, spot(x, 160), { size: [560, 90] }),
];

/**
 * A thing with active: false waits for another to give way: touch_3_3 lies on the same spot as the
 * cloth move_3_3, and touch_4_3 under the apron move_4_3. In 2a, caught has the place and scale
 * that heard gives real1 for x 400, so exchanging the two does not make the figure jump; change
 * them together. A name ending in _big is the held up view of the thing with the same name, which
 * is tapped first.
 */
export default storyScene({
  id: -21726,
  level,
  texts,
  innocent: {
    1: [standing('scarecrow', spot(940, 560))],
    2: [
      thing('boots', spot(230, 580)),
      node('leather', { at: spot(371, 632), size: [130, 70] }),
      thing('others', spot(770, 640)),
    ],
  },
  scenes: {
    1: [
      // Two on its shoulders, two beside it: its face and the banner are free.
      standIn('people2', 'rival', spot(256, 384), behind),
      standIn('people4', 'lad', spot(736, 384), behind),
      standIn('people1', 'auntie', spot(226, 706), { scale: 0.7 }),
      standIn('people3', 'judge', spot(772, 706), { scale: 0.7 }),
      broughtAlong(
        thing('touch_1_2', spot(500, 590), 'broth'),
        thing('taste', spot(528, 690), { z: 3 }),
        thing('touch_1_4', spot(506, 286), '39'),
        thing('touch_1_1', spot(386, 672), '36', { size: [230, 100], z: 2 }),
        thing('touch_1_3', spot(630, 644), '38'),
      ),
      heldUp('touch_1_3_big', 'score'),
    ],
    2: [node('people', { at: spot(500, 690) }, sprite('someone=shadow', { ownOrigin: true }))],
    '2a': [
      ...heard('real1', '老对手:grandpa', 400),
      actor('caught', spot(400, 694), { scale: 1.04, active: false }),
      node('hands', { at: spot(400, 470), size: [200, 190] }),
      thing('touch_2_2', spot(690, 560), 'bigCan'),
      thing('touch_2_1', spot(584, 590), '1'),
      thing('touch_2_3', spot(204, 656), 'diary'),
      thing('flower', spot(290, 610), { scale: 0.86 }),
      thing('wilted', spot(540, 650), { active: false }),
      thing('touch_2_4', spot(400, 630), '3', { size: [130, 100] }),
      heldUp('touch_2_3_big', 'page'),
    ],
    '2b': [
      ...heard('real2', '评委:man', 400),
      thing('touch_3_1', spot(226, 660), '5'),
      thing('touch_3_2', spot(560, 480), 'bigSpoon'),
      thing('measured', spot(560, 380), { active: false }),
      thing('touch_3_3', spot(760, 500), '8', { active: false }),
      thing('move_3_3', spot(760, 500), 'cloth'),
      thing('touch_3_4', spot(400, 420), '7'),
      heldUp('touch_3_3_big', 'marks'),
    ],
    '2c': [
      ...heard('real3', '小伙:youngMan', 380),
      thing('touch_4_2', spot(680, 520), 'bigScale'),
      thing('touch_4_1', spot(220, 660), '9'),
      thing('touch_4_3', spot(380, 520), '11', { active: false }),
      thing('move_4_3', spot(380, 540), 'apron'),
      thing('touch_4_4', spot(490, 470), '12'),
      heldUp('touch_4_4_big', 'love'),
    ],
    soup: [],
    3: [
      actor('happyRival', spot(650, 396), { by: 'lap', scale: 0.78 }),
      actor('happyAuntie', spot(274, 736), { scale: 0.96 }),
      thing('pot', spot(366, 716)),
      bubbleOf('老对手:grandpa', spot(480, 66), { size: [430, 92] }),
      bubbleOf('大妈:woman', spot(350, 250), { size: [330, 92] }),
    ],
  },
});
