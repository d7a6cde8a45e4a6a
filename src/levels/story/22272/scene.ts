/*
 * Sets out the room: twelve finds, the two people, plain things that are no finds, and the covers
 * that can be moved or tapped away. Positions agree with the background in pictures.ts, and the
 * names are those that the rules in index.ts act on.
 */
import { actor, findScene, lastScene, node, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Finds 4, 5, 6, 10 and 11 are hidden because a rule bares them: the crack 4, the door 5 and 6,
 * the curtain 10 and 11. The nodes tenant and visitor have no picture; they mark areas over god
 * and landlady for drops and remarks.
 */
export default findScene({
  id: -22272,
  level,
  texts,
  scenery: [standing('throne', spot(500, 640)), standing('stool', spot(664, 712))],
  finds: {
    1: spot(76, 486),
    2: spot(690, 318),
    3: spot(238, 160),
    4: { at: spot(678, 178), hidden: true },
    5: { at: spot(872, 262), hidden: true },
    6: { at: spot(900, 434), hidden: true },
    7: spot(784, 512),
    8: spot(500, 506),
    9: spot(392, 654),
    10: { at: spot(376, 160), hidden: true },
    11: { at: spot(508, 186), hidden: true },
    12: spot(944, 572),
  },
  front: [
    standing('scratch', spot(892, 300), { active: false, z: 3 }),
    actor('landlady', spot(222, 726), { scale: 0.84 }),
    actor('god', spot(664, 712), { scale: 0.9 }),
  ],
  innocent: [
    thing('trophy', spot(530, 254), { z: 3 }),
    thing('crown', spot(80, 262), { z: 3 }),
    thing('ingot', spot(336, 250), { z: 3 }),
    thing('vinegar', spot(926, 274)),
    thing('slippers', spot(548, 676)),
    standing('flask', spot(858, 676)),
    node('tenant', { at: spot(664, 560), size: [120, 220] }),
    node('visitor', { at: spot(216, 580), size: [120, 240] }),
  ],
  above: [
    lastScene(
      'bought',
      actor('paid', screenSpot(300, 1316), { scale: 1.12 }),
      standing('loot', screenSpot(300, 876)),
      actor('guards', screenSpot(650, 1330), { scale: 1.7 }),
    ),
  ],
  things: {
    tea: { picture: 'tea', at: spot(628, 318) },
    salt: { picture: 'salt', at: spot(326, 566) },
    crack: { picture: 'crack', at: spot(678, 178) },
    '13_moveShowNode': { picture: 'curtain', at: spot(430, 176) },
    '5_moveShowNode': { picture: 'bathDoor', at: spot(900, 358) },
  },
});
