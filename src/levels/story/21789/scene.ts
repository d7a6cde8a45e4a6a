/*
 * Places everything that can be seen or touched in the four scenes of a story level, along with a
 * sheet that opens above them. The rules in the level module reach these nodes by name, to show,
 * hide, move or swap them, so names here and there must agree. Pieces that begin inactive wait for
 * such a rule. What the first and third scene have in common is built once and used in both, while
 * `granny` is a function because her feet differ between them.
 */
import {
  actor,
  areaOn,
  bubbleOf,
  choice,
  closeUp,
  clueOn,
  highlight,
  label,
  node,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The level moves the children by path, `word1/0` to `word1/4`, which is why each is named by its
 * index and each list needs exactly five texts. They wait at y -620, below the picture, and stop
 * at 250, 150, 50, -50 and -150. The column itself stays inactive until the choice it belongs to
 * has been made.
 */
const comments = (name: string, texts: string[]) =>
  node(
    name,
    { active: false },
    ...texts.map((text, i) =>
      sprite(
        String(i),
        { picture: 'common/pill', at: [i % 2 ? 60 : -60, -620], size: [480, 74], tint: 0xffffff },
        label('text', text, { at: [0, 0], size: [440, 56], fontSize: 30 }),
      ),
    ),
  );
/** 严丽 leans over the bonnet, 贾豪 over his door, and 鲍奶奶 has sat down where it happened. */
const atTheCar = [
  actor(
    'nuoMum',
    spot(410, 612),
    { scale: 0.84 },
    areaOn('touch_face', 'face', highlight(130)),
    areaOn('touch_smallPaper', 'pocket'),
  ),
  sprite('carBack=seats', { at: spot(650, 640), ownOrigin: true }),
  actor('rich', spot(640, 608), { scale: 0.84 }),
  sprite('carFront=car', { at: spot(650, 640), ownOrigin: true }),
];
/**
 * Used in the first scene, where it is listed as innocent, and again in the third. The z of 1
 * lifts it over the car, whose parts have none.
 */
const terms = sprite('sticker=sticker', { at: spot(770, 558), z: 1, ownOrigin: true });
/**
 * The name `worn` needs care: before the equals sign it is a picture for her left foot, after it
 * the hidden `lame` shoe on her right. The rule for the shoe shows that node and hides `sock`, so
 * both must exist while she is unshod. When `isShod` is true the shoe is simply there, and no rule
 * has to change it.
 */
const granny = (isShod: boolean) =>
  actor(
    'granny',
    spot(266, 684),
    { scale: 0.84 },
    areaOn('specs', 'eyes'),
    clueOn('touch_stick', 'leftHand', 120),
    areaOn('sore', 'leftKnee', sprite('23=jam', { at: [25, 10], scale: 0.84 }), sprite('bee=bee', { at: [46, 52] })),
    clueOn('touch_knee', 'leftKnee', 80),
    areaOn('otherFoot', 'leftFoot', sprite(`worn=${isShod ? 'left' : 'dances'}`)),
    areaOn(
      'foot',
      'rightFoot',
      ...(isShod ? [sprite('lame=right')] : [sprite('sock=sock'), sprite('lame=worn', { active: false })]),
    ),
  );

/**
 * Some places are shared on purpose. `hole` and `touch_hold1` both lie at (420, 680), because one
 * is hidden when the other appears. `was` and `touch_broken` share (494, 464), so the fresh dent
 * comes up exactly over the old one. `bites` and `shut` share (560, 742), and the lid replaces the
 * open pit only if the pit was asked to pay. Moving one of a pair means moving its partner.
 */
export default storyScene({
  id: -21789,
  level,
  texts,
  innocent: {
    scene1: [
      sprite('camera=watches', { at: spot(262, 130) }),
      sprite('hole=hole', { at: spot(420, 680) }),
      terms,
      node('money', { at: spot(520, 430), size: [130, 100] }),
      sprite('basket=basket', { at: spot(640, 700), ownOrigin: true }),
      sprite('mirror=mirror', { at: spot(566, 486), z: 2, ownOrigin: true }),
    ],
    scene2: [sprite('cover=cover', { at: spot(690, 660) }), sprite('leaf=leaf', { at: spot(470, 262) })],
  },
  scenes: {
    scene1: [
      thing('touch_camera', spot(262, 130), 'camera', {}, highlight(150)),
      ...atTheCar,
      thing('sums', spot(332, 428), [76, 110]),
      // Who leans over the bonnet does not reach down to the road.
      thing('wheel', spot(440, 556), [250, 116]),
      thing('touch_hold1', spot(420, 680), 'heels', { active: false }, highlight(180, 80)),
      thing('shoe', spot(420, 660)),
      thing('bread', spot(676, 636)),
      // From its handle to its foot.
      thing('cane', spot(168, 590), [72, 260]),
      granny(false),
      bubbleOf('严丽', spot(582, 180)),
    ],
    scene2: [
      thing('touch_hold2', spot(240, 580), 'holeAbove', {}, highlight(190, 90)),
      // Half of it lies under the wheel.
      thing('leaf2', spot(524, 588)),
      sprite('carAbove=car2', { at: spot(700, 430), ownOrigin: true }),
      // Older than the fall.
      sprite('was=was', { at: spot(494, 464) }),
      thing('touch_wheel', spot(524, 552), [110, 66], {}, highlight(130, 80)),
      thing('touch_broken', spot(494, 464), 'dent', { active: false }, highlight(110)),
      thing('proof', spot(812, 566), { z: 2 }),
      sprite('caller=man', { at: spot(700, 378), ownOrigin: true }),
      thing('touch_phone', spot(616, 378), [80, 80], {}, highlight(100)),
      thing('touch_redLight', spot(250, 190), 'light', {}, highlight(190, 90)),
      sprite('walker=walkingOld', { at: spot(90, 560), ownOrigin: true }),
      sprite('fallen=lieOld', { at: spot(362, 430), ownOrigin: true, active: false }),
      sprite('view=view', { at: [0, 20], z: 7 }),
    ],
    scene3: [
      ...atTheCar,
      terms,
      granny(true),
      node('black', { active: false, z: 8 }, sprite('ink', { picture: 'common/ink', size: [1000, 780], opacity: 110 })),
      node(
        'columns',
        { z: 9 },
        comments('word1', [
          '八块买个清净，值',
          '我那双鞋才九块九',
          '他赔了，我们看什么',
          '奶奶同款鞋跟，求链接',
          '坑：他上月又不在，我在',
        ]),
        comments('word2', [
          '坑不赔，凭什么他赔',
          '车都没动，动的是奶奶',
          '八块也是钱，能买四个包子',
          '支持，坑出一半',
          '坑：没人赔？那我下月还来',
        ]),
      ),
      thing('pit', spot(440, 672), 'payer', {}, highlight(230, 100)),
      choice('touch_accept', spot(480, 128), '赔钱', [200, 92]),
      choice('touch_reject', spot(712, 128), '不赔钱', [200, 92]),
    ],
    six: [
      standing('sixSharp', spot(280, 500)),
      node(
        'drives',
        {},
        sprite('carBack=hers', { at: spot(650, 690), ownOrigin: true, scale: 1.2 }),
        actor('happyGran', spot(640, 652), { scale: 1.14 }),
        sprite('carFront=bonnet', { at: spot(650, 690), ownOrigin: true, scale: 1.2 }),
        sprite('hired=hired', { at: spot(690, 600), scale: 1.3 }),
      ),
      // Whoever did not ask the pit meets it next.
      sprite('bites=bites', { at: spot(560, 742) }),
      sprite('shut=shut', { at: spot(560, 742), active: false }),
      actor('poor', spot(300, 764), { scale: 1.06 }, areaOn('bare', 'rightFoot', sprite('sock=lost'))),
    ],
  },
  above: [closeUp('touch_bigPaper', sprite('bigBill=bigBill'))],
});
