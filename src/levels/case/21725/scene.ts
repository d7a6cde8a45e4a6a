import {
  actor,
  broughtAlong,
  bubbleOf,
  heldUp,
  label,
  type Prefab,
  spot,
  standIn,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const two = (left: string, right: string, y = 668, scale = 0.84): Prefab[] => [
  standIn('people1', left, spot(330, y), { scale }),
  standIn('people2', right, spot(670, y), { scale }),
];
const HIM = spot(330, 180);
const HER = spot(670, 180);
const says = (
  him: Parameters<typeof bubbleOf>[0],
  her: Parameters<typeof bubbleOf>[0],
  himAt = HIM,
  herAt = HER,
): Prefab[] => [bubbleOf(him, himAt, { size: [330, 110] }), bubbleOf(her, herAt, { size: [330, 110] })];

export default storyScene({
  id: -21725,
  level,
  texts,
  slots: 0,
  icons: [],
  scenes: {
    1: [
      ...two('him1', 'her1', 690, 0.96),
      broughtAlong(
        thing('touch_1_3', spot(500, 360), 'umbrella1'),
        thing('touch_1_1', spot(500, 488), [70, 110]),
        thing('touch_1_4', spot(252, 520), 'wet'),
        thing('touch_1_2', spot(500, 670), 'bags'),
        heldUp('touch_1_1_big', 'handle1'),
      ),
      ...says('他:boy', '她:girl', spot(330, 240), spot(670, 240)),
    ],
    2: [
      ...two('her2', 'him2'),
      broughtAlong(
        thing('touch_2_2', spot(500, 330), 'umbrella2'),
        thing('touch_2_1', spot(500, 640), 'tickets'),
        thing('touch_2_3', spot(775, 560), 'letter'),
        thing('touch_2_4', spot(210, 560), 'pen'),
        heldUp('touch_2_3_big', 'letterBig'),
      ),
      ...says('他:youngMan', '她:woman', HER, HIM),
    ],
    3: [
      ...two('him3', 'her3'),
      actor('nephew', spot(212, 700), { scale: 0.84 }),
      actor('niece', spot(788, 700), { scale: 0.84 }),
      broughtAlong(
        thing('touch_3_3', spot(212, 610), [110, 190]),
        thing('touch_3_1', spot(788, 620), 'badge'),
        thing('touch_3_2', spot(500, 560), 'folded'),
        thing('touch_3_20', spot(500, 470), 'umbrella3', { active: false }),
        thing('touch_3_4', spot(500, 664), 'shoe'),
        heldUp('touch_3_1_big', 'badgeBig'),
        heldUp('touch_3_2_big', 'patchBig'),
      ),
      ...says('他:man', '她:woman'),
    ],
    4: [
      ...two('him4', 'her4'),
      broughtAlong(
        thing('touch_4_1', spot(500, 300), 'timetable'),
        thing('touch_4_2', spot(500, 650), 'dinners'),
        thing('touch_4_3', spot(800, 520), 'newUmbrella'),
        thing('touch_4_4', spot(205, 540), 'oldUmbrella'),
        heldUp('touch_4_4_big', 'handle4'),
      ),
      ...says('他:man', '她:woman'),
    ],
    5: [
      ...two('him5', 'her5'),
      broughtAlong(
        thing('touch_5_1', spot(500, 300), 'umbrella5'),
        thing('touch_5_2', spot(500, 560), 'warm'),
        thing('touch_5_3', spot(500, 674), 'shoes'),
      ),
      ...says('他:grandpa', '她:grandma', spot(300, 200), spot(700, 200)),
    ],
  },
  more: [
    label('count', '', {
      at: [0, -358],
      size: [640, 100],
      fontSize: 56,
      weight: 900,
      colour: '#FFFFFF',
      outline: { colour: '#3D2436', width: 10 },
    }),
  ],
});
