/*
 * Lays out the five customers' scenes and the ending. A shared builder makes what recurs in each
 * customer's scene, namely the customer, the ghost, the box and the ten books, and takes that
 * scene's own clues as extra arguments. Clues are measured from the customer's feet and scaled by
 * one factor, so they stay on the body when it is resized. Looks are names from pictures.ts, and
 * the names given to things here are the ones solution.ts taps, swipes and drags.
 */
import {
  actor,
  areaOn,
  bubbleOf,
  closeUp,
  highlight,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The order is the order on the counter, from x 203 for 20 up to 797 for 29. Each id also picks
 * its cover by name, so it has to exist among the titles in pictures.ts. The step of 66 is a
 * cover's full width; drawn at 0.94 they leave a gap of about 4.
 */
const BOOKS = [20, 21, 22, 23, 24, 25, 26, 27, 28, 29];
/**
 * Stretches both the distances from the feet and the things themselves. For example, near(100,
 * -160) gives 689, 502.8.
 */
const SIZE = 1.27;
/** Somebody stands right before the slot: places are counted from between the feet. */
const near = (x: number, y: number) => spot(562 + x * SIZE, 706 + y * SIZE);
/**
 * The waiting and the happy figure both use this, so one can take the other's place without a
 * jump. The scale works out at about 1.17.
 */
const MAN = { at: near(0, 0), scale: 0.92 * SIZE };
/**
 * A clue starts inactive and has to be switched on. Its look is a picture's name, or a bare size
 * where there is nothing to draw, as with the muscle, which is part of the man himself. The size
 * argument goes only to the highlight and does not scale the picture.
 */
const clue = (name: string, x: number, y: number, look: string | XY, size = 100, z = 0) =>
  thing(name, near(x, y), look, { active: false, z, scale: SIZE }, highlight(size));
/** Who comes in, one after the other. */
const WHO = ['西装男:man', '壮汉:man', '阿姨:woman', '古装客:youngMan', '客人:man'] as const;
/** Which book each of them takes. */
const RIGHT = [20, 22, 24, 26, 29];
/** Somebody behind the counter's other side, and the ten blue books on it. */
const customer = (i: number, ...things: Prefab[]) => [
  actor(
    `role${i}`,
    MAN.at,
    { scale: MAN.scale, active: false },
    areaOn(`hold${i}`, 'chest', sprite(`raw${RIGHT[i - 1]}=given${i}`, { at: [0, -66], scale: 1.1, active: false })),
  ),
  ...(i < 5 ? [actor(`glad${i}`, MAN.at, { scale: MAN.scale, active: false })] : []),
  node('collider', { at: spot(562, 400), size: [260, 330] }),
  ...things,
  bubbleOf(WHO[i - 1] ?? '客人:man', spot(562, 176), { size: [430, 92] }),
  standing('box', spot(0, 0)),
  actor('ghost', spot(232, 520), { scale: 0.52 }),
  ...BOOKS.map((id, k) => thing(`raw_${id}`, spot(203 + k * 66, 635), `raw${id}`, { z: 5, scale: 0.94 })),
];

/**
 * The later customers and the ending borrow the first scene's background. The wrong ending is not
 * in that list and has no things of its own: its figures are painted into its background in
 * pictures.ts. The keeper's areas are made from the list of customers, so their number follows it.
 */
export default storyScene({
  id: -22249,
  level,
  texts,
  backs: { scene2: 'scene1', scene3: 'scene1', scene4: 'scene1', scene5: 'scene1', end: 'scene1' },
  innocent: Object.fromEntries(
    WHO.map((_, i) => [`scene${i + 1}`, [node('keeper', { at: spot(232, 450), size: [120, 160] })]]),
  ),
  scenes: {
    scene1: customer(
      1,
      clue('touch_glass', 27, -290, '1', 130),
      clue('touch_briedcase', -116, -186, '2', 130),
      clue('touch_businessSuit', 0, -190, '3'),
    ),
    scene2: customer(
      2,
      clue('touch_can', 100, -160, '5'),
      clue('touch_muscle', -56, -226, [92, 92]),
      sprite('bites=bites', { at: near(-70, -232), active: false }),
      clue('touch_diaper', -130, -210, '6'),
      thing('bag2', near(-130, -160), 'openSack', { active: false, scale: SIZE }),
      thing('bagNode', near(-130, -160), 'sack', { active: false, scale: SIZE }),
      clue('touch_bag', -196, -164, 'quiet', 110),
    ),
    scene3: customer(
      3,
      clue('touch_icon', -26, -196, '76'),
      sprite('dark=dark', { at: near(-26, -196), active: false, scale: SIZE }),
      clue('touch_bar', 76, -330, '75', 110),
      thing('touch_smallPhone', near(-90, -180), 'mobile', { active: false, scale: 1.25 }),
    ),
    scene4: customer(
      4,
      clue('touch_hairpin', 0, -390, 'chopstick', 140),
      clue('touch_swood', 60, -256, 'hilt'),
      clue('touch_ancientCostume', 30, -150, 'tag'),
      clue('touch_moonBox', -120, -180, '9'),
      thing('moonBoxNode', near(-60, -160), 'sleeve', { active: false, scale: SIZE }),
    ),
    scene5: customer(
      5,
      clue('touch_hair', -10, -376, 'glue'),
      clue('touch_clothes', 66, -170, '77'),
      clue('touch_belly', -20, -160, '12', 110),
    ),
    end: [
      standing('chest', spot(468, 440)),
      standing('lip', spot(468, 446)),
      actor('gives', spot(370, 563), { scale: 0.88 }),
      actor('owes', spot(822, 800), { scale: 1.2 }),
      sprite('volumes=volumes', { at: spot(498, 424), ownOrigin: true, scale: 0.86 }),
      standing('piggy', spot(506, 634), { scale: 1.5 }),
    ],
    wrong: [],
  },
  above: [closeUp('touch_bigPhone', sprite('vote=vote'))],
});
