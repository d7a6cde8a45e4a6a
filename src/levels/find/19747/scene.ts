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
const far = (id: number, x: number, y = 506) => actor(`p${id}`, spot(x, y), { scale: 0.5 });
const who = (x: number, y: number, size: XY = [84, 130]) => ({ at: spot(x, y), size, painted: true });

export default findScene({
  id: -19747,
  level,
  texts,
  scenery: [
    standing('tree', spot(176, 570)),
    standing('ladder', spot(232, 580)),
    thing('cicada', spot(330, 300)),
    far(1, 244, 440),
    standing('horn', spot(744, 222)),
    far(9, 108),
    far(8, 404),
    thing('bicycle', spot(932, 286)),
    far(6, 932),
    far(5, 694, 470),
    standing('towel', spot(706, 218)),
    near(12, 100, 690),
    actor('p2', spot(236, 694), { scale: 0.78 }),
    near(3, 336, 620),
    near(4, 480, 620),
    actor('p11', spot(614, 704), { scale: 0.9 }),
    node('pup', { at: spot(614, 580), size: [130, 130] }),
    near(7, 880, 690),
    actor('p10', spot(790, 484), { scale: 0.5, by: 'lap', active: false }),
  ],
  innocent: [
    node('writer', { at: spot(500, 200), size: [200, 200] }),
    standing('baby', spot(424, 704)),
    actor('guard', spot(968, 560), { scale: 0.5 }),
  ],
  finds: {
    1: who(270, 320, [130, 130]),
    2: who(222, 480, [110, 190]),
    3: who(336, 480),
    4: who(480, 480),
    5: who(706, 300, [100, 180]),
    6: who(932, 310, [130, 150]),
    7: who(880, 540),
    8: who(404, 390),
    9: who(102, 370),
    10: who(790, 390, [90, 180]),
    11: who(614, 500, [130, 260]),
    12: who(100, 540),
  },
  front: [standing('pillar', spot(790, 712)), standing('handstand', spot(790, 500))],
  things: {
    san: { picture: 'parasol', at: spot(100, 576), scale: 0.84 },
    seeds: { picture: 'seeds', at: spot(262, 600), active: false },
    dry: { picture: 'towel', at: spot(610, 336), scale: 0.74, active: false },
    zongzi: { picture: '3', at: spot(336, 590), active: false },
    socks: { picture: '10', at: spot(790, 560), active: false },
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
