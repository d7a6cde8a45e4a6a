/*
 * Sets out the street under the classroom and, above it, the closing scene that the rules cut to.
 * People are drawn as actors, while separate finds lie over them as areas to touch, so a person
 * who is moved needs both changed. What somebody hands on is already here but inactive, until the
 * rule for that find shows it.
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
  type XY,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Under the window of the exam, and on the kerb behind those. */
const near = (id: number, x: number, y = 628) => actor(`p${id}`, spot(x, y), { scale: 0.56 });
/**
 * The default y of 506 puts the feet on the ledge, which is painted from 484 to 584.
 */
const far = (id: number, x: number, y = 506) => actor(`p${id}`, spot(x, y), { scale: 0.5 });
/**
 * Marks an area and no picture, because the actor is already visible. It is centred on the body
 * and not on the feet: p3 stands at y 676, her area at 540.
 */
const who = (x: number, y: number, size: XY = [84, 130]) => ({ at: spot(x, y), size, painted: true });

/**
 * The pup is a target of its own inside the area of 11, so the rice has to reach the dog and not
 * just its owner.
 */
export default findScene({
  id: -19747,
  level,
  texts,
  scenery: [
    standing('tree', spot(176, 570)),
    standing('ladder', spot(214, 580)),
    thing('cicada', spot(304, 300)),
    far(1, 218, 440),
    standing('horn', spot(786, 200)),
    far(9, 108),
    far(8, 452, 610),
    thing('bicycle', spot(932, 286)),
    far(6, 932),
    far(5, 738, 446),
    standing('towel', spot(748, 196)),
    near(12, 100, 690),
    actor('p2', spot(222, 700), { scale: 0.66 }),
    near(3, 346, 676),
    near(4, 556, 676),
    actor('p11', spot(672, 706), { scale: 0.7 }),
    node('pup', { at: spot(672, 610), size: [130, 130] }),
    near(7, 968, 700),
    actor('p10', spot(876, 484), { scale: 0.5, by: 'lap', active: false }),
  ],
  innocent: [
    node('writer', { at: spot(524, 220), size: [280, 280] }),
    standing('baby', spot(792, 712), { scale: 0.75 }),
    actor('guard', spot(30, 620), { scale: 0.5 }),
  ],
  finds: {
    1: who(246, 320, [130, 130]),
    2: who(218, 560, [110, 190]),
    3: who(346, 540),
    4: who(556, 540),
    5: who(748, 290, [100, 180]),
    6: who(932, 310, [130, 150]),
    7: who(966, 560),
    8: who(452, 500),
    9: who(102, 370),
    10: who(876, 390, [90, 180]),
    11: who(672, 560, [130, 250]),
    12: who(100, 580, [120, 220]),
  },
  front: [standing('pillar', spot(876, 712)), standing('handstand', spot(876, 500))],
  things: {
    san: { picture: 'parasol', at: spot(100, 576), scale: 0.84 },
    seeds: { picture: 'seeds', at: spot(262, 640), active: false },
    dry: { picture: 'towel', at: spot(600, 388), scale: 0.74, active: false },
    zongzi: { picture: '3', at: spot(346, 640), active: false },
    socks: { picture: '10', at: spot(876, 560), active: false },
  },
  above: [
    lastScene(
      'over',
      standing('cart', screenSpot(372, 1310), { scale: 0.95 }),
      actor('pupil', screenSpot(744, 1322), { scale: 1.16 }),
      sprite('cicada=free', { at: screenSpot(500, 484), scale: 1.4 }),
      thing('notes', screenSpot(590, 460), { scale: 1.3 }),
    ),
  ],
});
