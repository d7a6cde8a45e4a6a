/*
 * Sets out the pictures of the level for each scene of its story. In names such as lights1=l1 the
 * left part is the picture and the right part the name by which the story shows or hides it.
 * Sprites with active false wait for the story to show them, and the ids of things and choices
 * must match the clues and choices in index.ts.
 */
import {
  actor,
  choice,
  clueOn,
  highlight,
  label,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Places a drawing by its own origin, mostly its foot, instead of working out its middle. Extra
 * options come last and can override these.
 */
const stands = (picture: string, x: number, y: number, more = {}) =>
  sprite(picture, { at: spot(x, y), ownOrigin: true, ...more });
/**
 * A function, so that scene2 and scene3 each get sprites of their own for the same room. The
 * opened door stands at 412,574, exactly over the shut one in the background. The lights stand at
 * 504, 448 and 392, the tops of the three stairs drawn in it, with 424 as their middle.
 */
const third = () => [
  stands('opened=opened', 412, 574, { active: false }),
  ...[0, 1, 2].map((i) => stands(`far${i + 1}=far${i + 1}`, 424, 504 - i * 56, { active: false })),
  actor('puzzled', spot(590, 612), { scale: 0.82 }),
  thing('s1', spot(226, 142), 'clock', {}, highlight(130)),
  thing('s3', spot(226, 280), 'girl', {}, highlight(140, 170)),
  thing('s5', spot(736, 260), 'eye', {}, highlight(90)),
  thing('s4', spot(806, 320), 'key', {}, highlight(90, 120)),
  thing('s2', spot(260, 652), 'papers', {}, highlight(190, 170)),
  actor('uncle', spot(260, 598), { by: 'lap', scale: 0.94 }),
];

/**
 * The leaf ajar is centred at 579,362, the middle of its place in the doorway, 474 to 684 by 94 to
 * 630. Things with a size in place of a picture, q1 and q2, make an area of what other sprites
 * draw. At the party each row of lights stands at the top of its tier: 690 - 124 - 2 = 564 for the
 * lowest.
 */
export default storyScene({
  id: -21465,
  level,
  texts,
  innocent: {
    scene0: [stands('paste=paste', 212, 522), stands('moon=moon', 292, 524)],
    scene1: [sprite('mirror=mirror', { at: spot(776, 312) }), sprite('horn=horn', { at: spot(796, 186), angle: 8 })],
    scene2: [stands('vest=vest', 738, 366), stands('radio=radio', 700, 700)],
    scene3: [stands('vest=vest', 738, 366), stands('radio=radio', 700, 700)],
  },
  scenes: {
    scene0: [
      actor('rider', spot(560, 612), { scale: 0.82 }),
      thing('p2', spot(400, 640), 'stand', {}, highlight(130, 210)),
      actor('lady', spot(712, 716), { scale: 1.05 }, clueOn('p1', 'face', 120)),
      thing('p3', spot(692, 284), 'hat', {}, highlight(150, 120)),
    ],
    scene1: [
      actor('afraid', spot(420, 612), { scale: 0.82 }),
      actor('bitten', spot(420, 612), { scale: 0.82, active: false }),
      sprite('ajar=ajar', { at: spot(579, 362) }),
      thing('q1', spot(580, 330), [170, 260], {}, highlight(170, 280)),
      thing('q3', spot(500, 120), 'garland', {}, highlight(560, 130)),
      thing('q5', spot(226, 270), 'quiet', {}, highlight(130, 140)),
      stands('seat=seat1', 640, 640, { scale: 0.9 }),
      stands('seat=seat2', 790, 660, { scale: 0.95 }),
      stands('seat=seat3', 215, 680),
      stands('seat=seat4', 560, 730, { scale: 1.05 }),
      stands('seat=seat5', 720, 750, { scale: 1.1 }),
      thing('q2', spot(660, 620), [300, 160], {}, highlight(330, 200)),
      thing('q4', spot(370, 660), 'crate', {}, highlight(220, 160)),
    ],
    scene2: third(),
    scene3: third(),
    party: [
      actor('unclePeeps', spot(768, 486), { scale: 0.8 }),
      actor('ladyPeeps', spot(676, 548), { scale: 0.76 }),
      actor('ghost', spot(294, 632), { scale: 1.1, active: false }),
      stands('partySeat=seat6', 640, 640, { scale: 0.9 }),
      stands('tower=tower', 506, 690),
      stands('tasted=tasted', 506, 690, { active: false }),
      ...[
        [690, 124],
        [566, 112],
        [454, 102],
        [352, 88],
      ].map(([y = 0, height = 0], i) => stands(`lights${i + 1}=l${i + 1}`, 506, y - height - 2, { active: false })),
      stands('partySeat=seat7', 246, 784, { scale: 0.88 }),
      stands('free=free', 752, 774),
      actor('host', spot(752, 650), { by: 'lap', scale: 0.94 }),
    ],
  },
  more: [choice('btnIn', [-176, -184], '进'), choice('btnBack', [176, -184], '不进')],
  above: [
    sprite(
      'later',
      { picture: 'common/ink', size: [1400, 2400], active: false, z: 500 },
      label('lbLoadTimeNode', '28 分 钟 后', { size: [600, 90], fontSize: 56, weight: 900, colour: '#FFF6E3' }),
    ),
  ],
});
