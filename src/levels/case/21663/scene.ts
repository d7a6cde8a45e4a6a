/*
 * Puts the pictures of the level in their places and ties them to the story. Each list belongs to
 * a scene id of index.ts, and the names given here are those its rules show, hide, swap or drop
 * things onto, so both files must change together. Within a list, later entries lie over earlier
 * ones unless z says otherwise: the steam comes after the butler, the slats after the cabin's
 * clues. What a rule brings out later, such as upright or touch_card, starts inactive.
 */
import {
  actor,
  areaOn,
  bubbleOf,
  choice,
  clueOn,
  either,
  highlight,
  label,
  lastScene,
  node,
  on,
  type Prefab,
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
 * The type of who is read off bubbleOf and follows it if it changes. Scenes 2 and 4b share this
 * one place for the bubble.
 */
const talks = (who: Parameters<typeof bubbleOf>[0]) => bubbleOf(who, spot(480, 150), { size: [560, 90] });
/**
 * The picture is thud, but the name is effect, and by that name the story hides it together with
 * the door. It starts inactive, and z 9 keeps it in front of the door listed after it.
 */
const knock = (x: number, y: number): Prefab => sprite('thud=effect', { at: spot(x, y), active: false, z: 9 });

/**
 * Both butlers need their own, since the swap exchanges the whole actor and the parting goes with
 * him. The name differs, crown and crown2, while the ruler's line stays the same.
 */
const parting = (name: string): Prefab => areaOn(name, 'eyes', sprite('parting=line', { at: [0, 55], inner: true }));

/**
 * Actors that replace one another share spot and scale, npc and upright at 420, 700, butler and
 * corrects at 500, 690, so a swap changes the pose without a jump. Entries under innocent are no
 * clues, yet hoarse, hider1 and hider2 receive dragged things and must keep their names. In the
 * last scene the order bedBack, empress, bearers, bedFront puts her into the bed and the bearers
 * behind its front edge.
 */
export default storyScene({
  id: -21663,
  level,
  texts,
  holder: 'scene',
  innocent: {
    1: [thing('songs', spot(290, 312))],
    2: [
      standing('gull', spot(606, 340)),
      thing('lit', spot(744, 286)),
      standing('hoarse', spot(222, 764), { scale: 0.9 }),
    ],
    '4b': [standing('refrain', spot(366, 640)), node('faucet', { at: spot(664, 608), size: [100, 110] })],
    5: [actor('hider1', spot(196, 900), { scale: 0.9 }), actor('hider2', spot(816, 910), { scale: 0.9 })],
  },
  scenes: {
    1: [
      actor('teacher', spot(640, 716), { scale: 0.9 }),
      actor('boy', spot(400, 716), { scale: 0.9 }),
      ...either(['touch_back', '回头'], ['touch_leave', '离开']),
    ],
    2: [
      thing('touch_sack', spot(628, 474), 'sackBig'),
      actor('npc', spot(420, 700), { scale: 0.94 }),
      actor('upright', spot(420, 700), { scale: 0.94, active: false }),
      thing('touch_medicine', spot(302, 505), '40', { z: 5 }),
      thing('touch_ribbon', spot(424, 516), '21'),
      thing('touch_card', spot(560, 652), 'folded', { active: false }),
      thing('bell', spot(236, 250)),
      thing('touch_card_big', spot(664, 440), 'cardBig', { active: false, z: 9 }),
      talks('船员:youngMan'),
      ...either(['touch_goroom', '回房间'], ['touch_near', '走近看看']),
    ],
    3: [knock(200, 250)],
    4: [
      knock(254, 420),
      standing('toes', spot(500, 704), { scale: 0.6 }),
      thing('touch_door', spot(500, 400), 'cabinDoor', { active: false }),
    ],
    '4b': [
      thing('fog', spot(246, 280), [110, 380]),
      thing('fog2', spot(746, 340), [120, 500]),
      actor('butler', spot(500, 690), { scale: 1.04 }, parting('crown')),
      actor(
        'corrects',
        spot(500, 690),
        { scale: 1.04, active: false },
        parting('crown2'),
        clueOn('touch_paint', 'leftArm'),
      ),
      thing('touch_wine', on('butler', 'rightHand'), [110, 130]),
      thing('touch_hair', spot(500, 296), [130, 76], {}, highlight(130, 74)),
      thing('touch_borken', spot(500, 372), [150, 66], {}, highlight(160, 66)),
      standing('steamed', spot(0, 0)),
      thing(
        'sum',
        spot(742, 330),
        [110, 130],
        {},
        sprite('wrong=wrong', { at: [0, 0], inner: true }),
        sprite('right=right', { at: [0, 0], inner: true, active: false }),
      ),
      actor('bather', spot(276, 960), { scale: 1.1 }),
      thing('ruler', spot(490, 660), { z: 4 }),
      talks('管家:man'),
      // Beside the glass, and nobody behind them.
      choice('touch_yes', spot(750, 470), '喝', [160, 84]),
      choice('touch_no', spot(750, 570), '不喝', [160, 84]),
    ],
    5: [
      thing('touch_window', spot(330, 372), [190, 190]),
      thing('touch_pillow', spot(560, 404), '36'),
      thing('touch_brokencup', spot(400, 520), '34'),
      thing('touch_footprint', spot(546, 656), '35'),
      standing('underBed=slats', spot(0, 0)),
    ],
    6: [
      knock(254, 420),
      standing('toes=allToes', spot(500, 704)),
      thing('touch_door2', spot(500, 400), 'cabinDoor', { active: false }),
    ],
    7: [],
    choir: [
      actor('singer1', spot(260, 720), { scale: 0.9 }),
      actor('singer2', spot(500, 740), { scale: 0.9 }),
      actor('singer3', spot(740, 720), { scale: 0.9 }),
    ],
  },
  above: [
    lastScene(
      'upgrade',
      standing('bedBack', screenSpot(500, 980)),
      thing(
        'hello',
        screenSpot(500, 556),
        'hello',
        {},
        label('words', '全班都在', {
          at: [0, 19],
          size: [420, 70],
          fontSize: 50,
          weight: 900,
          colour: '#FFE9A0',
          inner: true,
        }),
      ),
      actor('empress', screenSpot(480, 1056), { scale: 0.94 }),
      actor('bearer', screenSpot(240, 1296), { scale: 0.66 }),
      actor('bearer2', screenSpot(400, 1306), { scale: 0.66 }),
      actor('bearer3', screenSpot(560, 1306), { scale: 0.66 }),
      actor('bearer4', screenSpot(716, 1296), { scale: 0.66 }),
      standing('bedFront', screenSpot(500, 980)),
      actor('smallest', screenSpot(480, 1340), { scale: 0.62 }),
    ),
  ],
});
