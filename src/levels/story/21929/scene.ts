/*
 * Sets out who and what stands in each scene of the story, under the names by which the pictures
 * are exported and the solution finds them. Places given through spot are in the measure of the
 * 1000 by 780 backgrounds, with y growing downwards. Offsets of parts hung on an actor grow
 * upwards instead: the tear drawn at -140 in the mirror is at [0, 140] here. Much starts inactive
 * and waits for the story to wake it. The one groom object is shared by three scenes, so moving
 * him moves him in all of them.
 */
import {
  actor,
  areaOn,
  choice,
  clueOn,
  highlight,
  node,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** He stands before us; what has torn is nearer than his face. */
const groom = actor(
  'groom',
  spot(268, 800),
  { scale: 1.2, z: 3 },
  standing('jacketBack=back', [0, 0], { inner: true }),
  thing('rip', [0, 140], { scale: 0.84, inner: true }),
);
/**
 * A string as look names a picture, while a pair gives the bare size of an area over something
 * already painted. The last number goes to the highlight alone: touch_noBody is 200 by 66 with a
 * highlight of 200. Clues hung on a body spell out the same two settings themselves.
 */
const clue = (name: string, at: XY, look: string | XY, size = 100) =>
  thing(name, at, look, { active: false }, highlight(size));

/**
 * Stage, powder and grip are empty because their backgrounds already hold all the figures. In
 * free, the cubicle background waits at x 1000, one full width to the right. The buttons there
 * share their x, 286 and 726, with the painted stalls. Paint and smudge sit at the same offset in
 * the lady's hair and must move together. Where one picture is needed twice, the name after the
 * equals sign tells the copies apart, as with rip1 and rip2.
 */
export default storyScene({
  id: -21929,
  level,
  texts,
  innocent: {
    man: [thing('pumpkin', spot(420, 640), { z: 4 })],
    cubicle: [thing('bones', spot(770, 540))],
  },
  scenes: {
    way: [actor('crab', spot(590, 770), { scale: 1.15 }), thing('witness', spot(300, 690))],
    man: [
      clue('touch_blood', spot(690, 545), '22', 130),
      thing('lunch', spot(784, 512)),
      actor(
        'priest',
        spot(580, 560),
        { by: 'lap', scale: 1.25, active: false },
        areaOn('peel', 'hair', thing('cap', [0, -52])),
        clueOn('touch_head', 'hair', 120),
        areaOn('dragon', 'rightHand', thing('touch_tattoo', [0, 0], 'dragon', { active: false }, highlight(70))),
        areaOn(
          'breast',
          'belly',
          thing('touch_symbol', [0, 0], '25', { active: false }, highlight(110)),
          thing('clothes1', [0, 0], 'robe', { active: false }),
        ),
      ),
      groom,
    ],
    woman: [
      thing('mural', spot(410, 190), [140, 200]),
      thing('pot', spot(432, 350), [90, 110]),
      actor(
        'lady',
        spot(580, 410),
        { by: 'lap', scale: 1.25, active: false },
        areaOn(
          'dab',
          'hair',
          thing('paint', [51, -118], { inner: true, scale: 0.64 }),
          node('smudge', { at: [51, -118], size: [80, 80] }),
          thing('stuck', [0, -14], '25', { active: false, angle: 7 }),
        ),
        clueOn('touch_hair', 'hair', 120),
        areaOn('pale', 'face'),
        areaOn(
          'under',
          'lap',
          thing('feet', [0, -145], { inner: true }),
          thing('touch_brokenFoot', [-32, -182], [60, 60], { active: false }, highlight(80)),
          thing('touch_barefoot', [34, -182], [60, 60], { active: false }, highlight(80)),
          thing('touch_broken', [0, -86], '31', { active: false }, highlight(150)),
        ),
        areaOn(
          'arm',
          'leftArm',
          thing('touch_bloodSteak', [0, 0], '29', { active: false }, highlight(90)),
          thing('clothes2', [0, 0], 'sleeve', { active: false }),
        ),
        areaOn('otherArm', 'rightArm', thing('otherSleeve', [0, 0], 'sleeve', { scale: [-1, 1] })),
      ),
      thing('tissue', spot(770, 660)),
      thing('charm', spot(760, 500), '25', { scale: 1.1 }),
      groom,
    ],
    free: [
      sprite('bgcubicle=next', { at: [1000, 0], size: [1000, 780] }),
      thing('touch_wall', spot(506, 360), 'wall', { active: false }),
      actor('host', spot(330, 760), { scale: 1.05 }),
      actor('hostess', spot(680, 760), { scale: 1.05 }),
      choice('touch_button1', spot(286, 260), '选这', [150, 92]),
      choice('touch_button2', spot(726, 260), '选这', [150, 92]),
    ],
    cubicle: [
      thing('touch_window', spot(540, 154), 'glass', { active: false }),
      clue('touch_scratch', spot(500, 380), '21', 140),
      clue('touch_lock', spot(650, 440), '27', 90),
      clue('touch_noBody', spot(540, 630), [200, 66], 200),
      thing('bone', spot(716, 690)),
      groom,
      choice('touch_button3', spot(530, 530), '选这', [150, 92]),
    ],
    stage: [],
    powder: [],
    grip: [],
    out: [
      actor(
        'husband',
        spot(410, 800),
        { scale: 1.2 },
        standing('jacketBack=back1', [0, 0], { inner: true }),
        sprite('rip=rip1', { at: [0, 140], scale: 0.84, inner: true }),
      ),
      actor(
        'bride',
        spot(580, 800),
        { scale: 1.2 },
        thing('veil', [0, 304], { inner: true }),
        sprite('rip=rip2', { at: [0, 140], scale: 0.84, inner: true }),
      ),
      thing('boy', spot(748, 700)),
    ],
  },
});
