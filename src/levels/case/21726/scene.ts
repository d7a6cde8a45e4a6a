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
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const behind = { scale: 0.7 };
/** Whoever is questioned stands in the middle, large. */
const heard = (figure: string, speaker: Parameters<typeof bubbleOf>[0], x = 480): Prefab[] => [
  actor(figure, spot(x, 694), { scale: 1.04 }),
  bubbleOf(speaker, spot(x, 160), { size: [560, 90] }),
];

export default storyScene({
  id: -21726,
  level,
  texts,
  scenes: {
    1: [
      standIn('people1', 'auntie', spot(230, 540), behind),
      standIn('people2', 'rival', spot(385, 500), behind),
      standIn('people3', 'judge', spot(620, 500), behind),
      standIn('people4', 'lad', spot(775, 540), behind),
      sprite('pumpkin=pumpkin', { at: spot(500, 590) }),
      broughtAlong(
        thing('touch_1_2', spot(512, 640), '37'),
        thing('touch_1_4', spot(500, 460), '39'),
        thing('touch_1_1', spot(245, 656), '36'),
        thing('touch_1_3', spot(750, 650), '38'),
      ),
      heldUp('touch_1_3_big', 'score'),
      bubbleOf('大妈:woman', spot(330, 180), { size: [420, 90] }),
    ],
    2: [node('people', { at: spot(500, 690) }, sprite('rivalShadow=shadow', { ownOrigin: true }))],
    '2a': [
      ...heard('real1', '老对手:grandpa'),
      thing('touch_2_1', spot(232, 300), '1'),
      thing('touch_2_2', spot(750, 640), '2'),
      thing('touch_2_3', spot(240, 560), 'diary'),
      thing('touch_2_4', spot(480, 630), '3'),
      heldUp('touch_2_3_big', 'page'),
    ],
    '2b': [
      ...heard('real2', '评委:man'),
      thing('touch_3_1', spot(240, 650), '5'),
      thing('touch_3_2', spot(600, 540), '6'),
      thing('touch_3_3', spot(760, 500), '8', { active: false }),
      thing('move_3_3', spot(760, 500), 'cloth'),
      thing('touch_3_4', spot(480, 420), '7'),
      heldUp('touch_3_3_big', 'marks'),
    ],
    '2c': [
      ...heard('real3', '小伙:youngMan'),
      thing('touch_4_1', spot(235, 640), '9'),
      thing('touch_4_2', spot(760, 640), '10'),
      thing('touch_4_3', spot(480, 520), '11', { active: false }),
      thing('move_4_3', spot(480, 540), 'apron'),
      thing('touch_4_4', spot(590, 470), '12'),
      heldUp('touch_4_4_big', 'love'),
    ],
    soup: [],
    3: [
      actor('happyRival', spot(330, 700), { scale: 0.96 }),
      actor('happyAuntie', spot(680, 700), { scale: 0.96 }),
      bubbleOf('老对手:grandpa', spot(330, 180), { size: [330, 92] }),
      bubbleOf('大妈:woman', spot(680, 180), { size: [330, 92] }),
    ],
  },
});
