import {
  actor,
  findScene,
  lastScene,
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
    standing('horn', spot(726, 250)),
    far(9, 108),
    far(8, 462),
    thing('bicycle', spot(932, 286)),
    far(6, 932),
    far(5, 672),
    standing('towel', spot(726, 250)),
    near(7, 100),
    actor('p2', spot(236, 694), { scale: 0.78 }),
    near(3, 324, 614),
    near(4, 414),
    near(11, 612, 608),
    thing('pup', spot(616, 540)),
    near(12, 714),
    actor('p10', spot(790, 440), { scale: 0.5, by: 'lap', active: false }),
  ],
  innocent: [
    standing('baby', spot(506, 650)),
    actor('seller', spot(910, 640), { scale: 0.6 }),
    actor('guard', spot(792, 712), { scale: 0.5, z: 3 }),
  ],
  finds: {
    1: who(270, 320, [130, 130]),
    2: who(222, 480, [110, 190]),
    3: who(324, 470),
    4: who(414, 480),
    5: who(690, 290, [110, 190]),
    6: who(932, 310, [130, 150]),
    7: who(100, 480),
    8: who(462, 390),
    9: who(102, 370),
    10: who(790, 340, [90, 180]),
    11: who(612, 490),
    12: who(714, 480),
  },
  front: [
    standing('iceBox', spot(910, 662)),
    standing('pillar', spot(790, 668)),
    standing('handstand', spot(790, 456)),
  ],
  things: { san: { picture: 'parasol', at: spot(714, 516), scale: 0.84 } },
  above: [
    lastScene(
      'over',
      standing('back', screenSpot(500, 875)),
      actor('pupil', screenSpot(496, 1322), { scale: 1.16 }),
      sprite('cicada=free', { at: screenSpot(500, 484), scale: 1.4 }),
      thing('notes', screenSpot(590, 460), { scale: 1.3 }),
      standing('near', screenSpot(500, 875)),
    ),
  ],
});
