/*
 * Lays out the washroom, its three endings and the view in the mirror by putting names from
 * pictures.ts at their places. Scene0 is two rooms wide: the doors are in the left half, and annex
 * with the mirror is in the right one, beyond x 1000. Things that come into play later start with
 * active false. Names such as gap1, door1 and touch_button1 are also what the moves in solution.ts
 * refer to, so they have to stay the same in both.
 */
import {
  actor,
  choice,
  highlight,
  node,
  spot,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The centres that pictures.ts works out from its PITCH. Booths and posts are painted there, so
 * other numbers here would move guests and leaves off them.
 */
const DOORS = [276, 500, 724] as const;
/**
 * A clue's name and its picture differ: the name is what moves refer to, the id is the numeric key
 * in pictures.ts.
 */
const clue = (name: string, at: XY, id: string, size: number) => thing(name, at, id, {}, highlight(size));

/**
 * The lists run from back to front: guests, then posts and leaves, then what lies before them. The
 * knife comes before bin and lid for the same reason. The pair in the middle is set 44 units to
 * either side of the door's centre and drawn smaller, so that both fit behind one leaf.
 */
export default storyScene({
  id: -22076,
  level,
  texts,
  innocent: {
    scene0: [standing('hem', spot(800, 690), { z: 1 }), thing('tube', spot(640, 100))],
  },
  scenes: {
    scene0: [
      thing('annex', spot(1500, 390)),
      standing('goast', spot(1210, 600), { active: false }),
      node('socket', { at: spot(640, 104), size: [350, 110] }),
      thing('touch_mirror', spot(1210, 390), [200, 400], { active: false }),
      thing('floor', spot(1000, 640), [2000, 270], { active: false }),
      ...DOORS.map((x, i) => thing(`gap${i + 1}`, spot(x, 520), [196, 120])),
      actor('one', spot(DOORS[0], 566), { scale: 0.86 }),
      actor('two', spot(DOORS[1] - 44, 566), { scale: 0.72 }),
      actor('twin', spot(DOORS[1] + 44, 566), { scale: 0.72 }),
      actor('three', spot(DOORS[2], 566), { scale: 0.86 }),
      standing('posts', spot(0, 0)),
      ...DOORS.map((x, i) => standing(`door${i + 1}`, spot(x, 456))),
      thing('crumb', spot(DOORS[0] + 52, 574)),
      thing('seeds', spot(DOORS[1] + 74, 576)),
      thing('touch_leg1', spot(DOORS[0], 520), [110, 92], {}, highlight(110)),
      thing('touch_leg2', spot(DOORS[1], 520), [170, 92], {}, highlight(160, 100)),
      thing('touch_leg3', spot(DOORS[2], 520), [120, 92], {}, highlight(120)),
      clue('touch_handprint', spot(276, 370), '25', 120),
      clue('touch_symbol', spot(724, 350), '33', 140),
      clue('touch_fly', spot(500, 180), '24', 120),
      clue('touch_paper', spot(612, 136), '29', 100),
      clue('touch_bottle', spot(390, 600), '27', 120),
      clue('touch_money', spot(500, 622), '30', 110),
      clue('touch_burning', spot(610, 656), '35', 120),
      clue('touch_rice', spot(400, 684), '34', 130),
      thing('touch_knife', spot(796, 558), '31', { active: false }, highlight(110)),
      standing('bin', spot(796, 590)),
      thing('knifeNode', spot(796, 584), 'lid'),
      actor('me', spot(222, 908), { scale: 0.86 }),
      // Whoever investigates has had supper, too.
      node('snack', { at: spot(232, 694), size: [200, 120] }),
      standing('potato', spot(290, 698)),
      choice('touch_button1', spot(DOORS[0], 238), '选ta', [130, 92]),
      choice('touch_button2', spot(DOORS[1], 238), '选ta', [150, 92]),
      choice('touch_button3', spot(DOORS[2], 238), '选ta', [130, 92]),
    ],
    end1: [],
    end2: [],
    end3: [],
    glass: [
      actor('one2', spot(DOORS[0], 430), { scale: 0.78 }),
      actor('two2', spot(DOORS[1] - 44, 430), { scale: 0.66 }),
      actor('twin2', spot(DOORS[1] + 44, 430), { scale: 0.66 }),
      actor('three2', spot(DOORS[2], 430), { scale: 0.78 }),
      standing('posts=posts2', spot(0, -128)),
      standing('tress', spot(0, 0)),
      standing('supper', spot(590, 740)),
      actor('baiPa', spot(400, 1000), { scale: 1.5 }),
      actor('helper', spot(712, 806), { scale: 0.74 }),
      standing('rim', spot(500, 390)),
    ],
  },
});
