import { actor, choice, clue, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default storyScene({
  id: -21980,
  level,
  texts,
  backs: { rings: 'chair' },
  scenes: {
    chair: [actor('grandpa', spot(500, 680), { scale: 0.86 }), thing('phone', spot(690, 600), 'glowing')],
    photo: [
      clue('touch_1', 600, 380, [100, 90], 130),
      clue('touch_2', 690, 430, [110, 120], 150),
      clue('touch_5', 460, 430, [110, 120], 150),
      clue('touch_3', 460, 300, [120, 90], 140),
      clue('touch_4', 560, 190, [110, 110], 140),
      choice('call', spot(360, 640), '打', [170, 92]),
      choice('wait', spot(640, 640), '不打', [170, 92]),
    ],
    rings: [actor('grandpa', spot(500, 680), { scale: 0.86 }), thing('phone', spot(690, 600), 'glowing')],
    match: [],
    doors: [
      thing('touch_1', spot(330, 350), [170, 300]),
      thing('touch_2', spot(660, 350), [170, 300]),
      sprite('shoes=shoes', { at: spot(660, 530) }),
      actor('walker', spot(500, 722), { scale: 0.84 }),
    ],
    wrong: [],
    room: [
      clue('touch_1', 530, 370, [240, 80], 250),
      clue('touch_2', 400, 690, '6'),
      clue('touch_3', 250, 520, '7', 150),
      clue('touch_4', 190, 410, '8', 140),
      clue('touch_5', 500, 160, '9', 190),
      actor('walker=w', spot(680, 722), { scale: 0.8 }),
    ],
    long: [actor('walker=w', spot(500, 700), { scale: 0.7 })],
    bed: [
      sprite('blanket=sk_beizi', { at: spot(500, 560) }),
      thing('touch_1', spot(790, 300), 'whistle', { active: false }),
      choice('lift', spot(340, 640), '掀', [170, 92]),
      choice('leave', spot(620, 640), '不掀', [170, 92]),
    ],
    swing: [],
    goal: [],
    cup: [],
  },
});
