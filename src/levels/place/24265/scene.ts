/*
 * Joins the level's rules and texts with the places of all figures and things. The names placed
 * here are those the rules show, hide and move. What a rule brings on later starts with active:
 * false, while sleeper and runaway are there from the beginning.
 */
import { actor, lastScene, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Sleeper and soaked share 500, 652, and sinks, off and floats share 730, 644: a swap then changes
 * the pose and not the place.
 */
export default placeScene({
  id: -24265,
  level,
  texts,
  owners: {
    node_1: { figure: 'chang', at: [262, 486], scale: 0.64, wears: [1, 2, 3, 4, 5] },
    node_2: { figure: 'zhi', at: [500, 486], scale: 0.64, wears: [6, 7, 8, 9, 10] },
    node_3: { figure: 'long', at: [738, 486], scale: 0.64, wears: [11, 12, 13, 14, 15] },
  },
  scenery: [thing('clock', spot(500, 150))],
  innocent: [thing('cab', spot(238, 176), { scale: 0.7 }), thing('rabbit', spot(616, 462), { z: 2, scale: 0.8 })],
  front: [
    thing('seat', spot(500, 626), { z: 3, active: false }),
    actor('sleeper', spot(500, 652), { z: 4, scale: 1.3 }),
    standing('towel', spot(500, 654), { z: 4, active: false }),
    actor('soaked', spot(500, 652), { z: 4, scale: 1.3, active: false }),
    actor('sinks', spot(730, 644), { z: 5, active: false }),
    actor('off', spot(730, 644), { z: 5, active: false }),
    actor('runaway', spot(384, 700), { scale: 0.54, z: 5 }),
    actor('floats', spot(730, 644), { z: 5, active: false }),
    actor('returned', spot(318, 646), { active: false }),
    thing('sb', spot(540, 423), [130, 110], { active: false, z: 6 }),
    thing('smoke', spot(500, 404), { active: false, z: 8 }),
  ],
  above: [
    lastScene(
      'home',
      standing('later', screenSpot(500, 516), { scale: 0.8 }),
      actor('again', screenSpot(500, 1150), { scale: 0.86 }),
      actor('heap', screenSpot(500, 1508)),
    ),
  ],
});
