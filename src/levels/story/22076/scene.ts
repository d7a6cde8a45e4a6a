import { actor, choice, highlight, spot, sprite, storyScene, thing, type XY } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const DOORS = [146, 330, 514];
const clue = (name: string, at: XY, id: string, size: number) => thing(name, at, id, {}, highlight(size));

/** Feet stay with whoever sits behind the door. */
const feet = (i: number, x: number, id: string) => sprite(`${id}=feet${i}`, { at: spot(x, 556), scale: 1.35 });

export default storyScene({
  id: -22076,
  level,
  texts,
  scenes: {
    scene0: [
      sprite('annex=annex', { at: spot(1500, 390) }),
      sprite('goast=goast', { at: spot(1280, 574), ownOrigin: true, active: false }),
      thing('touch_mirror', spot(1280, 380), [200, 360], { active: false }),
      thing('floor', spot(1000, 640), [2000, 270], { active: false }),
      sprite('basin=basin', { at: spot(800, 548), ownOrigin: true }),
      feet(1, 150, '26'),
      feet(2, 330, '28'),
      feet(3, 514, '32'),
      thing('door1', spot(DOORS[0] ?? 0, 366), 'door1'),
      thing('door2', spot(DOORS[1] ?? 0, 366), 'door2'),
      thing('door3', spot(DOORS[2] ?? 0, 366), 'door3'),
      thing('touch_leg1', spot(150, 556), [90, 92], {}, highlight(94)),
      thing('touch_leg2', spot(330, 556), [150, 92], {}, highlight(122)),
      thing('touch_leg3', spot(514, 556), [120, 92], {}, highlight(108)),
      clue('touch_handprint', spot(150, 400), '25', 100),
      clue('touch_symbol', spot(514, 400), '33', 110),
      clue('touch_fly', spot(330, 180), '24', 110),
      clue('touch_paper', spot(800, 384), '29', 90),
      clue('touch_bottle', spot(220, 650), '27', 90),
      clue('touch_money', spot(390, 640), '30', 90),
      clue('touch_burning', spot(500, 640), '35', 100),
      clue('touch_rice', spot(330, 716), '34', 120),
      thing('touch_knife', spot(816, 594), '31', { active: false }, highlight(100)),
      thing('knifeNode', spot(816, 606), 'lid'),
      actor('me', spot(660, 726), { scale: 0.8 }),
      choice('touch_button1', spot(146, 130), '选他', [130, 92]),
      choice('touch_button2', spot(330, 130), '选他们', [150, 92]),
      choice('touch_button3', spot(514, 130), '选它', [130, 92]),
    ],
    end1: [],
    end2: [],
    end3: [],
  },
});
