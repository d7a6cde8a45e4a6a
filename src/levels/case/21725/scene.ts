import {
  actor,
  broughtAlong,
  bubbleOf,
  heldUp,
  label,
  lastScene,
  node,
  type Prefab,
  screenSpot,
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
 * people1 and people2 name the side, not the person: in scene 2 her2 stands in as people1 and him2
 * as people2. Both share one height and one scale, and xs holds the left x before the right.
 */
const two = (left: string, right: string, xs: readonly [number, number], y: number, scale: number): Prefab[] => [
  standIn('people1', left, spot(xs[0], y), { scale }),
  standIn('people2', right, spot(xs[1], y), { scale }),
];
/**
 * The usual places of the bubbles are 340 apart and a bubble is 330 wide, which leaves 10 between
 * the two. A wider bubble would overlap its neighbour unless both places move.
 */
const HIM = spot(330, 180);
/**
 * Scene 2 passes HER and HIM the other way round, because there she stands on the left.
 */
const HER = spot(670, 180);
/**
 * His line comes first even where he stands on the right; only the two places decide the side.
 * Scene 1 sets its own places lower, at y = 240, and scene 5 puts his at 700 and hers at 300. The
 * parameter types are taken from bubbleOf, so both accept just what it accepts.
 */
const says = (
  him: Parameters<typeof bubbleOf>[0],
  her: Parameters<typeof bubbleOf>[0],
  himAt = HIM,
  herAt = HER,
): Prefab[] => [bubbleOf(him, himAt, { size: [330, 110] }), bubbleOf(her, herAt, { size: [330, 110] })];

/**
 * A thing takes its picture from the third argument; with a size there it is a bare touch area, as
 * touch_1_1 is over the umbrella's handle, and with neither its own name is the picture, as for
 * frog. In scene 1 the umbrella and the bags appear twice, as sprites and as things, and each pair
 * shares place, scale and angle so that one lies exactly on the other; move them together. The
 * sock and the hidden shoe in scene 3 share a spot in the same way. The closing screen measures
 * with screenSpot, not spot.
 */
export default storyScene({
  id: -21725,
  level,
  texts,
  slots: 0,
  icons: [],
  innocent: {
    1: [thing('frog', spot(216, 664)), standing('sign1', spot(232, 600))],
    2: [thing('sleeper', spot(500, 700), { z: 2 })],
    3: [node('bus', { at: spot(500, 200), size: [560, 130] })],
    4: [node('board', { at: spot(500, 116), size: [300, 70] })],
    5: [thing('snail', spot(214, 668))],
  },
  scenes: {
    1: [
      // Both are there before anybody else: the umbrella, and two bags that have made friends.
      sprite('umbrella1=waits', { at: spot(524, 306), scale: 1.3, angle: -12 }),
      sprite('bags=sit', { at: spot(730, 560) }),
      ...two('him1', 'her1', [410, 556], 690, 1.12),
      broughtAlong(
        node('he1', { at: spot(396, 560), size: [130, 240] }),
        node('she1', { at: spot(560, 560), size: [130, 240] }),
        thing('touch_1_3', spot(524, 306), 'umbrella1', { scale: 1.3, angle: -12 }),
        thing('touch_1_1', spot(490, 450), [70, 80]),
        thing('touch_1_4', spot(352, 560), 'wet'),
        thing('touch_1_2', spot(730, 560), 'bags'),
        heldUp('touch_1_1_big', 'handle1'),
      ),
      ...says('他:boy', '她:girl', spot(330, 240), spot(670, 240)),
    ],
    2: [
      standing('pole2', spot(500, 640), { scale: 1.2 }),
      ...two('her2', 'him2', [350, 650], 730, 1),
      broughtAlong(
        node('she2', { at: spot(352, 480), size: [100, 150] }),
        node('he2', { at: spot(650, 480), size: [110, 150] }),
        thing('touch_2_2', spot(500, 210), 'umbrella2', { scale: 1.2 }),
        thing('touch_2_1', spot(500, 510), 'tickets'),
        thing('touch_2_3', spot(735, 540), 'letter'),
        sprite('cap=cap', { at: spot(676, 530) }),
        thing('touch_2_4', spot(262, 540), 'pen'),
      ),
      standing('frame2', spot(0, 0)),
      heldUp('touch_2_3_big', 'letterBig'),
      ...says('他:youngMan', '她:woman', HER, HIM),
    ],
    3: [
      ...two('him3', 'her3', [268, 732], 740, 1.45),
      actor('nephew', spot(430, 700), { scale: 1 }),
      actor('niece', spot(570, 700), { scale: 1 }),
      broughtAlong(
        thing('touch_3_3', spot(416, 590), [100, 150]),
        thing('touch_3_1', spot(578, 610), 'badge'),
        thing('touch_3_2', spot(500, 620), 'folded'),
        thing('touch_3_20', spot(500, 400), 'umbrella3', { active: false, scale: 1.2 }),
        // One of the two has run out of a shoe; it lies by her.
        sprite('sock=sock', { at: spot(306, 722) }),
        sprite('shoe=shod', { at: spot(306, 716), active: false }),
        thing('touch_3_4', spot(306, 700), [100, 90]),
        thing('shoe', spot(612, 708)),
        node('he3', { at: spot(268, 500), size: [190, 420] }),
        node('she3', { at: spot(732, 500), size: [170, 420] }),
        heldUp('touch_3_1_big', 'badgeBig'),
        heldUp('touch_3_2_big', 'patchBig'),
      ),
      ...says('他:man', '她:woman'),
    ],
    4: [
      ...two('him4', 'her4', [310, 690], 690, 1.05),
      broughtAlong(
        node('he4', { at: spot(310, 520), size: [170, 240] }),
        thing('touch_4_1', spot(500, 300), 'timetable'),
        thing('touch_4_2', spot(500, 540), 'dinners'),
        thing('touch_4_3', spot(790, 560), 'newUmbrella'),
        thing('touch_4_4', spot(205, 580), 'oldUmbrella'),
        heldUp('touch_4_4_big', 'handle4'),
      ),
      ...says('他:man', '她:woman'),
    ],
    5: [
      // They have changed sides, as their shadows show.
      ...two('her5', 'him5', [410, 590], 690, 1.12),
      broughtAlong(
        node('either5', { at: spot(500, 500), size: [460, 420] }),
        sprite('umbrella5=open5', { at: spot(500, 300), scale: 1.5, active: false }),
        node('between5', { at: spot(500, 420), size: [100, 480] }),
        thing('touch_5_2', spot(500, 600), 'warm'),
        thing('touch_5_3', spot(500, 690), 'shoes'),
        // It leans over nobody: both get wet for politeness.
        thing('touch_5_1', spot(500, 226), 'umbrella5', { scale: 1.15, angle: 28 }),
      ),
      ...says('他:grandpa', '她:grandma', spot(700, 200), spot(300, 200)),
    ],
  },
  above: [
    lastScene(
      'dry',
      sprite('umbrella5=ribs', { at: screenSpot(342, 800), scale: 1.4 }),
      actor('himBack', screenSpot(272, 1230)),
      actor('herBack', screenSpot(414, 1230)),
      standing('benchBack', screenSpot(344, 1010), { scale: 0.78 }),
      standing('frogs', screenSpot(716, 1224)),
      sprite('snail=late', { at: screenSpot(506, 982) }),
    ),
  ],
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
