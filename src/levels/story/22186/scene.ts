/*
 * Places what is seen and touched in each scene, while index.ts holds the rules and pictures.ts
 * the drawings. The three meet in names: a rule acts on a name given here, and in a pair such as
 * curtain=node_close_lianzi the picture comes first and the name second. Things that start
 * inactive, such as the ears or touch_3, wait for a show in the rules.
 */
import { actor, choice, clue, node, spot, sprite, standing, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The middle of the closed doors, which are 500 high: with their foot at 690, that is 690 - 250 =
 * 440. The open closet is placed by its foot instead.
 */
const CLOSET = spot(680, 440);

/**
 * The four additions to the rival share his spot and ownOrigin, or they would miss him in the
 * cloud. The spots and scales of dad and angler are repeated in ROD and CATCH in pictures.ts and
 * have to change together.
 */
export default storyScene({
  id: -22186,
  level,
  texts,
  innocent: {
    bath: [thing('weight', spot(300, 740)), thing('washing', spot(690, 130))],
  },
  scenes: {
    desk: [thing('screen', spot(398, 490), [330, 220]), actor('clerk', spot(700, 846), { scale: 1.2 })],
    orders: [
      clue('touch_1', 334, 272, 'o1', 320, { active: false }),
      clue('touch_2', 666, 272, 'o2', 320, { active: false }),
      clue('touch_3', 334, 500, 'o3', 320, { active: false }),
      clue('touch_4', 666, 500, 'o4', 320, { active: false }),
      // He looks over the edge of the page, and measures.
      sprite('ears=ears', { at: spot(500, 532), active: false }),
      actor('buyer', spot(500, 1006), { scale: 1.15 }),
      sprite('nose=nose', { at: spot(506, 671), active: false }),
      choice('call', spot(262, 650), '打', [170, 92]),
      choice('wait', spot(738, 650), '不打', [170, 92]),
    ],
    hush: [],
    boss: [],
    flat: [
      clue('touch_4', 363, 194, '8', 200),
      sprite('rival=rival', { at: spot(586, 296), ownOrigin: true }),
      ...['rival7', 'rival5', 'rival6', 'rival9'].map((one) =>
        sprite(`${one}=${one}`, { at: spot(586, 296), ownOrigin: true, active: false }),
      ),
      thing('touch_door', spot(757, 345), 'entry', { active: false }),
      clue('touch_5', 232, 380, '9'),
      clue('touch_3', 450, 450, '7', 130, { active: false }),
      thing('img_shirt', spot(450, 446), 'shirt'),
      clue('touch_2', 420, 586, '6', 130),
      clue('touch_1', 204, 214, '5', 120),
      standing('sole', spot(594, 664)),
      actor('nuo', spot(594, 672), { scale: 0.86 }),
      standing('strap', spot(594, 664)),
      standing('sole=sole2', spot(756, 650)),
      standing('strap=strap2', spot(756, 650)),
    ],
    bath: [
      sprite('curtain=node_close_lianzi', { at: spot(380, 324) }),
      thing('touch_1', CLOSET, 'closet', {}),
      node(
        'node_open_guizi',
        { active: false },
        standing('opened=inside', spot(680, 694)),
        actor('dad', spot(696, 690), { scale: 1.1 }),
      ),
      actor('nuo', spot(550, 768), { scale: 0.85 }),
      choice('lift', spot(285, 180), '掀开', [140, 92]),
      choice('leave', spot(455, 180), '不掀开', [180, 92]),
      node('handle', { at: spot(680, 440), size: [200, 460], active: false }),
    ],
    flood: [],
    years: [],
    carp: [
      actor('ke', spot(282, 640), { scale: 0.98 }),
      actor('angler', spot(704, 716), { scale: 1.26 }),
      standing('feet', spot(704, 728), { scale: 1.14 }),
      actor('sharer', spot(446, 462), { scale: 0.76 }),
      thing('shoal', spot(400, 580)),
    ],
  },
});
