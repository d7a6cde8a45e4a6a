/*
 * Puts the pictures of the hotel room in place and decides which are there from the start.
 * Whatever is inactive is a later state that the rules show while they hide its counterpart, so
 * both stand on the same spot with the same scale, as deckChair and bailed do. Finds 11 and 12
 * stay hidden until the curtain and the drawer bare them.
 */
import { actor, findScene, lastScene, node, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The beam on the soap already has the angle of 84 that the lamp turns to; 170 long from y 394, it
 * ends near 563, just past the soap at 552. The drapes have no picture, only touch areas over the
 * curtains painted into the room.
 */
export default findScene({
  id: -20788,
  level,
  texts,
  scenery: [
    standing('leaf', spot(835, 526)),
    standing('night', spot(0, 0), { active: false }),
    standing('drawn', spot(0, 0), { active: false }),
    standing('beam', spot(532, 394)),
    standing('onSoap', spot(532, 394), { angle: 84, active: false, z: 2 }),
    standing('lamp', spot(542, 394), { z: 1 }),
    actor('duanAn', spot(628, 668), { scale: 0.86, z: 1 }),
    actor('away', spot(628, 668), { scale: 0.86, z: 1, active: false }),
    standing('table', spot(510, 580), { z: 1 }),
    standing('chouti', spot(510, 656), { z: 1 }),
    standing('chouti2', spot(510, 656), { z: 1, active: false }),
  ],
  innocent: [
    thing('rightFoot', spot(892, 664)),
    thing('ruler', spot(776, 612)),
    standing('deckChair', spot(500, 284), { scale: 1.08 }),
    standing('bailed', spot(500, 284), { scale: 1.08, active: false }),
    thing('ticket', spot(866, 330), { angle: 4 }),
    standing('swan', spot(316, 662), { scale: 1.04, z: 1 }),
  ],
  finds: {
    10: { at: spot(88, 400), touch: spot(88, 330), size: [110, 220] },
    9: { at: spot(706, 396), z: 2 },
    2: spot(262, 142),
    7: { at: spot(84, 652), z: 2 },
    8: { at: spot(84, 566), z: 2 },
    4: spot(780, 350),
    5: { at: spot(532, 552), z: 2 },
    3: { at: spot(678, 552), z: 2 },
    6: { at: spot(606, 544), z: 2 },
    1: spot(766, 674),
    11: { at: spot(776, 576), hidden: true },
    12: { at: spot(510, 650), hidden: true, z: 2 },
  },
  taps: [
    node('drapes', { at: spot(670, 190), size: [80, 236] }),
    node('drapes2', { at: spot(360, 232), size: [84, 320] }),
  ],
  above: [
    lastScene(
      'confesses',
      thing('gang', screenSpot(722, 1130), { scale: 1.1 }),
      actor('cleaner', screenSpot(536, 1250), { scale: 1.2 }),
      actor('moved', screenSpot(266, 1290), { scale: 1.15 }),
      thing('cuffs', screenSpot(536, 1024), { scale: 1.3 }),
    ),
  ],
});
