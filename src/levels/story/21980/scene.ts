/*
 * Lays out a level as lists of placed objects, one list per scene name, and hands them to
 * storyScene with the level and the texts. Ids such as touch_1 recur from scene to scene, so an id
 * means something only together with its scene: in doors touch_1 is a tall area on the left, in
 * room it is a clue. Scenes with an empty list, such as match and swing, keep their key but place
 * nothing here.
 */
import { actor, choice, clue, spot, sprite, standing, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The chair and rings scenes repeat the same coordinates for grandpa, lens, bezel, phone and
 * alarm, and differ in the phone's extra 'ringing'. Move one of them in both lists, or it will
 * jump when the other scene comes up.
 */
export default storyScene({
  id: -21980,
  level,
  texts,
  backs: { rings: 'chair' },
  innocent: {
    chair: [thing('alarm', spot(298, 520))],
    rings: [thing('alarm', spot(298, 520))],
    // Pink, but of whose size?
    doors: [standing('shoes', spot(340, 548), { scale: 1.36 }), standing('sneakers', spot(676, 548))],
  },
  scenes: {
    chair: [
      actor('grandpa', spot(480, 950), { scale: 1.9 }),
      standing('lens', spot(655, 500), { scale: 1.9 }),
      standing('bezel', spot(0, 0)),
      thing('phone', spot(500, 650)),
    ],
    photo: [
      clue('touch_1', 548, 444, [90, 80], 120),
      clue('touch_2', 398, 520, [130, 140], 160),
      clue('touch_5', 620, 530, [120, 110], 150),
      clue('touch_3', 606, 346, [130, 100], 150),
      clue('touch_4', 710, 240, [120, 120], 150),
      // For drinking, or for winning?
      thing('teapot', spot(250, 650)),
      thing('ball', spot(400, 664)),
      choice('call', spot(300, 660), '打', [170, 92]),
      choice('wait', spot(600, 660), '不打', [170, 92]),
    ],
    rings: [
      actor('grandpa', spot(480, 950), { scale: 1.9 }),
      standing('lens', spot(655, 500), { scale: 1.9 }),
      standing('bezel', spot(0, 0)),
      thing('phone', spot(500, 650), 'ringing'),
    ],
    match: [],
    doors: [
      thing('touch_1', spot(324, 300), [280, 400]),
      thing('touch_2', spot(676, 300), [280, 400]),
      standing('ownSlippers', spot(500, 770)),
    ],
    wrong: [],
    room: [
      clue('touch_1', 500, 494, '5', 250),
      clue('touch_2', 620, 606, '6', 130),
      clue('touch_3', 240, 360, '7', 170),
      clue('touch_4', 764, 416, '8', 140),
      clue('touch_5', 500, 190, '9', 240),
      sprite('dent=dent', { at: spot(566, 492), active: false }),
      sprite('print=print', { at: spot(574, 236), active: false, z: 3 }),
      thing('ownHand', spot(300, 664)),
    ],
    long: [actor('walker=w', spot(500, 760), { scale: 1 })],
    bed: [
      standing('blanket=sk_beizi', spot(500, 480)),
      thing('touch_1', spot(776, 290), 'whistle', { active: false }),
      choice('lift', spot(340, 640), '掀', [170, 92]),
      choice('leave', spot(660, 640), '不掀', [170, 92]),
    ],
    swing: [],
    goal: [],
    cup: [],
  },
});
