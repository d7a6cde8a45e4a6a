/*
 * Sets the stage for three callers at a door, a choice between them and three endings, as lists of
 * prefabs keyed by scene name. The first two visits come from one builder that differs by number,
 * clues and extra things; the third has its own door, penguin and spots. The touch_ and fish names
 * are also the ones solution.ts taps and drags, so a rename has to be made in both places.
 */
import {
  actor,
  areaOn,
  choice,
  clueOn,
  highlight,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Held in common by the first two visits. In a pair such as leaf=gap10 the left part is the
 * picture and the right part the node, so visitor(1) starts with gap10 in view and gap1 hidden.
 */
const [PENGUIN, STEP] = [spot(264, 748), spot(575, 380)];
/** Somebody who fills the door, behind it until it opens. */
const visitor = (i: number, clues: Prefab[], ...things: Prefab[]) => [
  sprite(`ajar=gap${i}`, { at: spot(390, 380), active: false }),
  actor(`role${i}`, spot(i === 1 ? 560 : 600, 800), { scale: i === 1 ? 1.45 : 1.6, active: false }, ...clues),
  ...things,
  sprite(`leaf=gap${i}0`, { at: STEP }),
  sprite(`knock=knockEffect${i}`, { at: spot(600, 300), active: false, z: 8 }),
  actor('penguin', PENGUIN, { scale: 0.88 }),
  thing(`fish${i}`, spot(480, 676), 'fish', { z: 9 }),
];

/**
 * Pieces with active: false start out of sight, as served does beside pickUp on the same palm.
 * touch_smallHand hangs on role3 and so takes a bare offset, [70, 130], where pieces on the stage
 * take a spot. Buffet and icebox place nothing, but their scene names still exist.
 */
export default storyScene({
  id: -21805,
  level,
  texts,
  innocent: {
    visitor1: [thing('bucket', spot(240, 330))],
    choice: [thing('compass', spot(300, 700))],
  },
  scenes: {
    visitor1: visitor(1, [
      clueOn('touch_crossStripe', 'belly', 130),
      clueOn('touch_blood', 'mouth', 80),
      clueOn('touch_tattoo', 'rightArm', 90),
      clueOn('touch_mark', 'leftHand', 80),
      areaOn(
        'palm',
        'leftHand',
        sprite('pickUp=pickUp', { ownOrigin: true }),
        sprite('served=served', { ownOrigin: true, active: false }),
      ),
      areaOn('collar', 'chest', sprite('napkin=napkin', { active: false })),
    ]),
    visitor2: visitor(
      2,
      [
        clueOn('touch_verticalStripe', 'belly'),
        clueOn('touch_bracelet', 'rightArm', 90),
        clueOn('touch_bandage', 'mouth', 80),
      ],
      sprite('iceCase=iceCase2', { at: spot(430, 540), active: false }),
      sprite('lid=lid', { at: spot(430, 540) }),
    ),
    visitor3: [
      actor('peeper=penguin', spot(250, 640), { scale: 0.8 }),
      sprite('ajar=gap30', { at: spot(255, 365) }),
      sprite('ajar=gap3', { at: spot(180, 365), active: false }),
      actor(
        'role3',
        spot(480, 700),
        { scale: 1.25 },
        clueOn('touch_raincoat', 'chest'),
        clueOn('touch_noMark', 'leftHand', 80),
        clueOn('touch_handcuffs', 'rightHand', 80),
        thing('touch_smallHand', [70, 130], 'flipper', {}, highlight(90)),
      ),
      thing('fish3', spot(350, 676), 'fish', { z: 9 }),
      sprite('knock=knockEffect3', { at: spot(330, 330), active: false, z: 8 }),
    ],
    choice: [
      actor('penguin=d', spot(580, 740), { scale: 0.72 }),
      thing('small', spot(430, 520), { angle: -130 }),
      choice('touch_button1', spot(330, 150), '跟ta走', [160, 92]),
      choice('touch_button2', spot(330, 310), '跟ta走', [160, 92]),
      choice('touch_button3', spot(330, 470), '跟ta走', [160, 92]),
    ],
    buffet: [],
    icebox: [],
    ship: [
      thing('lost', spot(250, 300), { scale: 0.62 }),
      actor('me', spot(668, 716), { scale: 0.8 }),
      actor('friend', spot(556, 738), { scale: 0.86 }),
      // Cuffed to somebody in a hurry.
      actor('keeper', spot(250, 468), { scale: 0.74, angle: -62 }),
      thing('cuffs', spot(456, 524), { angle: -119 }),
    ],
  },
});
