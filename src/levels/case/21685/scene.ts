/*
 * Places the pictures, touch targets and speech of one story on named scenes and hands them to
 * storyScene together with the level and its texts. Scenes that ask for a verdict end with the
 * group built by words, and the later ones also take hidden mirror figures from mirrored. Both
 * helpers return arrays, so they are spread into the scene lists. Entries with active: false are
 * laid out in advance at their final position but start hidden. The touch and drag names used here
 * are the ones the solution plays, so a rename has to be made in both places.
 */
import {
  actor,
  bubbleOf,
  choice,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Taken from bubbleOf's own first parameter, so words accepts exactly the speakers that bubbleOf
 * does and there is no second list to keep in step.
 */
type Speaker = Parameters<typeof bubbleOf>[0];
/**
 * The answers have the same names, touch_yes and touch_no, in each scene that spreads this group,
 * so the solution can use the same two moves for each verdict. They share the bubble's y of 652,
 * one to either side of its x of 500.
 */
const words = (speaker: Speaker): Prefab[] => [
  bubbleOf(speaker, spot(500, 652), { size: [600, 90], under: true }),
  choice('touch_yes', spot(330, 652), '同意'),
  choice('touch_no', spot(674, 652), '不同意'),
];
/** Whom he left at the road runs along in the mirror; whom he took looks into it from the back seat. */
const mirrored = (x: number, y: number, ...who: number[]): Prefab[] =>
  who.flatMap((i) => [
    standing(`run${i}`, spot(x + i * 50, y + 36), { active: false }),
    standing(`ride${i}`, spot(x + i * 50, y + 38), { active: false }),
  ]);

/**
 * The keys of innocent (first, second, third, old) repeat scene keys; 1, river and bridge have no
 * such entry. Names like 'wipe=wipe3' let a later scene keep the name wipe with another picture.
 * Mirror figures step by 50: mirrored(550, 150, 1, 2, 3) puts run1 to run3 at x 600, 650 and 700,
 * y 186, with each ride two units lower, so a pair shares one place and both halves start hidden.
 * In old, the hidden is… entries lie on or close to their touch_… spots, and heard shares the
 * exact spot of shouted, so moving one means moving its partner.
 */
export default storyScene({
  id: -21685,
  level,
  texts,
  holder: 'scene',
  innocent: {
    first: [
      thing('crown', spot(460, 200), [200, 110]),
      thing('fist', spot(288, 320), [90, 100]),
      thing('wheel', spot(300, 640), [280, 130]),
      thing('nav', spot(770, 560)),
      thing('shout1', spot(672, 112), { z: 3, scale: 0.9 }),
    ],
    second: [thing('shout2', spot(706, 340), { z: 3 })],
    third: [thing('food', spot(764, 540)), thing('shout3', spot(690, 96), { z: 3, scale: 0.9 })],
    old: [thing('hat', spot(430, 200), [170, 80]), thing('vest', spot(430, 350), [130, 130])],
  },
  scenes: {
    1: [thing('cab', spot(500, 390))],
    first: [
      actor('general=npc', spot(460, 850), { scale: 1 }),
      thing('cab', spot(500, 390)),
      thing('touch_white', spot(432, 300), [90, 110]),
      thing('touch_black', spot(526, 296), [90, 110]),
      thing('touch_blood', spot(490, 388), [170, 76]),
      thing('touch_scratch', spot(612, 360), '20'),
      thing('wornBeard', spot(486, 408), '20', { active: false }),
      ...words('将军:man'),
    ],
    second: [
      actor('judge=npc', spot(430, 940), { scale: 1.3 }),
      thing('door', spot(500, 390)),
      ...mirrored(630, 440, 1),
      thing('touch_red', spot(395, 396), [150, 100]),
      thing('touch_bruising', spot(430, 220), [240, 80]),
      thing('touch_scar', spot(510, 400), [80, 80]),
      thing('smear', spot(506, 404), { active: false }),
      thing('wipe', spot(410, 590)),
      thing('touch_face', spot(430, 310), [220, 70]),
      ...words('判官:man'),
    ],
    third: [
      actor('clown=npc', spot(430, 572), { scale: 0.8 }),
      sprite('cab=cab3', { at: spot(500, 390) }),
      ...mirrored(580, 150, 1, 2),
      thing('touch_clothes', spot(430, 490), [190, 180]),
      thing('touch_race', spot(425, 436), [80, 70]),
      thing('touch_smile', spot(430, 330), [130, 90]),
      thing('touch_bear', spot(530, 512), [90, 90]),
      sprite('smear=smear3', { at: spot(430, 352), scale: 1.1, active: false }),
      sprite('wipe=wipe3', { at: spot(640, 566) }),
      ...words('丑角:youngMan'),
    ],
    old: [
      actor('mender=npc', spot(430, 558), { scale: 0.7 }),
      sprite('cab=cab4', { at: spot(500, 390) }),
      ...mirrored(550, 150, 1, 2, 3),
      thing('touch_eye', spot(430, 262), [140, 76]),
      thing('touch_bruise', spot(406, 478), '31'),
      thing('touch_hand', spot(346, 216), [76, 76]),
      thing('touch_yellow', spot(430, 540), [130, 66]),
      thing('touch_gourd', spot(478, 430), '27', { scale: 0.66 }),
      thing('sand', spot(430, 262), { active: false }),
      sprite('wipe=wipe4', { at: spot(640, 566) }),
      thing('shouted', spot(690, 140), { z: 3 }),
      thing('heard', spot(690, 140), { z: 3, active: false }),
      thing('isEye', spot(430, 262), [140, 76], { active: false }),
      thing('isKnee', spot(390, 478), [76, 70], { active: false }),
      thing('isHand', spot(346, 216), [84, 84], { active: false }),
      thing('isShoe', spot(430, 548), [130, 66], { active: false }),
      thing('isGourd', spot(484, 424), [80, 90], { active: false }),
      ...words('老人:grandpa'),
    ],
    river: [
      actor('singer1', spot(364, 236), { scale: 0.43 }),
      actor('singer2', spot(450, 236), { scale: 0.43 }),
      actor('singer3', spot(534, 236), { scale: 0.43 }),
      standing('flooded', spot(500, 370), { scale: 1.24 }),
      actor('carrier', spot(500, 876), { scale: 1.2 }),
      thing('wet', spot(500, 390)),
    ],
    bridge: [
      standing('van', spot(500, 460), { scale: 1.4 }),
      actor('sitting1=rider1', spot(330, 292), { scale: 0.6, active: false }),
      actor('sitting2=rider2', spot(440, 292), { by: 'lap', scale: 0.6, active: false }),
      actor('sitting3=rider3', spot(550, 292), { by: 'lap', scale: 0.6, active: false }),
    ],
  },
});
