/*
 * Places the studio, its finds and the boy before the set, and gives each node the name by which
 * the level's rules show, hide, swap or move it. What a rule brings in later is already here,
 * inactive or hidden, at the place of what it replaces.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The dark set, the lit set and the swipe area share (718, 206). At scale 0.66 the case is about
 * 153 by 106, so the area of 156 by 116 covers it whole. The three `nuo` figures likewise share
 * one spot and scale, with only the first active. Find 3 is painted by the sprite named 13 and has
 * its mark elsewhere, at (470, 560).
 */
export default findScene({
  id: -22372,
  level,
  texts,
  scenery: [
    sprite('off=tv1', { at: spot(718, 206), scale: 0.66 }),
    sprite('tv=tv2', { at: spot(718, 206), scale: 0.66, active: false }),
    node('smoveNodeTV', { at: spot(718, 206), size: [156, 116] }),
    actor('grandma', spot(488, 632), { scale: 1.13 }),
    standing('desk', spot(500, 390)),
    standing('washing', spot(0, 0)),
    thing('sun', spot(350, 240)),
    thing('degrees', spot(610, 204)),
    sprite('3=13', { at: spot(360, 684) }),
    thing('fan', spot(214, 690)),
    thing('retired', spot(214, 684), { active: false }),
    standing('lolly', spot(806, 580)),
  ],
  innocent: [
    node('umbrella', { at: spot(246, 272), size: [80, 80] }),
    node('sign', { at: spot(512, 110), size: [168, 60] }),
  ],
  finds: {
    1: spot(286, 196),
    11: { at: spot(350, 250), hidden: true },
    12: { at: spot(610, 204), hidden: true },
    9: spot(330, 394),
    6: spot(576, 420),
    5: spot(706, 420),
    4: spot(284, 560),
    8: spot(404, 556),
    7: spot(502, 566),
    10: spot(578, 568),
    3: { at: spot(360, 684), painted: true, size: [90, 80], mark: { at: spot(470, 560), size: [110, 110] } },
    2: { at: spot(718, 203), hidden: true },
  },
  front: [
    actor('nuo', spot(694, 960), { scale: 1.1 }),
    actor('nuo1', spot(694, 960), { scale: 1.1, active: false }),
    actor('nuo2', spot(694, 960), { scale: 1.1, active: false }),
    thing('onHat', spot(694, 536), { active: false }),
    standing('sofa', spot(712, 790)),
  ],
  things: {
    smoveNode: { picture: 'cloud', at: spot(712, 414) },
    jumper: { picture: 'jumper', at: spot(478, 420) },
    mittens: { picture: 'mittens', at: spot(232, 412) },
  },
  above: [
    lastScene(
      'zip',
      actor('leans', screenSpot(330, 1176), { scale: 1.2 }),
      standing('lip', screenSpot(0, 0)),
      actor('ball', screenSpot(630, 1336), { scale: 0.94 }),
    ),
  ],
});
