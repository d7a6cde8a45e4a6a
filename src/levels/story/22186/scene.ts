import { actor, choice, clue, node, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const nuo = (x: number, scale = 0.84) => actor('nuo', spot(x, 716), { scale });

export default storyScene({
  id: -22186,
  level,
  texts,
  scenes: {
    desk: [thing('screen', spot(190, 478), 'glow'), nuo(560, 0.92)],
    orders: [
      clue('touch_1', 340, 250, 'o1', 300, { active: false }),
      clue('touch_2', 660, 250, 'o2', 300, { active: false }),
      clue('touch_3', 340, 440, 'o3', 300, { active: false }),
      clue('touch_4', 660, 440, 'o4', 300, { active: false }),
      // He looks over the edge of the page, and measures.
      actor('buyer', spot(500, 990), { scale: 1.15 }),
      choice('call', spot(262, 620), '打', [170, 92]),
      choice('wait', spot(738, 620), '不打', [170, 92]),
    ],
    hush: [],
    boss: [],
    flat: [
      clue('touch_4', 736, 340, '8', 200),
      thing('touch_door', spot(900, 370), 'entry', { active: false }),
      clue('touch_5', 130, 440, '9'),
      clue('touch_3', 340, 450, '7', 130, { active: false }),
      thing('img_shirt', spot(340, 446), 'shirt'),
      clue('touch_2', 470, 556, '6', 130),
      clue('touch_1', 586, 330, '5', 120),
      nuo(680),
    ],
    bath: [
      thing('touch_1', spot(760, 400), 'closet', {}),
      sprite('peeking=peeking', { at: spot(400, 580) }),
      sprite('curtain=node_close_lianzi', { at: spot(400, 340) }),
      nuo(590, 0.8),
      choice('lift', spot(340, 250), '掀开', [170, 92]),
      choice('leave', spot(540, 250), '不掀开', [190, 92]),
      node('handle', { at: spot(760, 430), size: [170, 320], active: false }),
    ],
    flood: [],
    years: [],
    carp: [],
  },
});
