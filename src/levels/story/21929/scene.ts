import { actor, choice, highlight, spot, sprite, storyScene, thing, type XY } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const GROOM = spot(250, 716);
const groom = actor('groom', GROOM, { scale: 0.84 });
const clue = (name: string, at: XY, look: string | XY, size = 100) =>
  thing(name, at, look, { active: false }, highlight(size));

export default storyScene({
  id: -21929,
  level,
  texts,
  backs: { woman: 'man', free: 'man' },
  scenes: {
    way: [actor('groom=g', spot(430, 716), { scale: 0.86 })],
    man: [
      groom,
      actor('priest', spot(580, 716), { scale: 0.92, active: false }),
      thing('touch_tattoo', spot(692, 412), '28', { active: false }, highlight(70)),
      clue('touch_head', spot(580, 380), [110, 66], 120),
      clue('touch_blood', spot(410, 690), '22', 130),
      clue('touch_symbol', spot(580, 590), '25', 110),
      thing('clothes1', spot(580, 590), 'robe', { active: false }),
    ],
    woman: [
      groom,
      actor('lady', spot(580, 700), { scale: 0.92, active: false }),
      clue('touch_broken', spot(580, 650), '31', 150),
      clue('touch_brokenFoot', spot(530, 712), '26', 80),
      clue('touch_barefoot', spot(634, 712), '23', 80),
      clue('touch_hair', spot(580, 350), [120, 66], 130),
      clue('touch_bloodSteak', spot(524, 540), '29', 90),
      thing('clothes2', spot(524, 540), 'sleeve', { active: false }),
    ],
    free: [
      sprite('bgcubicle=next', { at: [1000, 0], size: [1000, 780] }),
      thing('touch_wall', spot(520, 300), 'wall', { active: false }),
      sprite('stall=left', { at: spot(330, 350) }),
      sprite('stall=right', { at: spot(720, 350) }),
      actor('priest=p', spot(410, 716), { scale: 0.78 }),
      actor('lady=l', spot(640, 716), { scale: 0.78 }),
      groom,
      choice('touch_button1', spot(330, 260), '选这', [150, 92]),
      choice('touch_button2', spot(720, 260), '选这', [150, 92]),
    ],
    cubicle: [
      thing('touch_window', spot(520, 110), 'glass', { active: false }),
      clue('touch_scratch', spot(500, 330), '21', 140),
      clue('touch_lock', spot(592, 400), '27', 90),
      clue('touch_noBody', spot(520, 530), '24', 200),
      groom,
      choice('touch_button3', spot(740, 330), '选这', [150, 92]),
    ],
    stage: [],
    powder: [],
    grip: [],
    out: [],
  },
});
