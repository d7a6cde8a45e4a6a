import {
  actor,
  lastScene,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** One desk, open towards us: heads and cups above it, feet and buckets below. */
export default placeScene({
  id: -22992,
  level,
  texts,
  places: {
    29: [350, 704, 1],
    31: [296, 456, 12],
    33: [206, 436, 11],
    41: [350, 666, 8],
    35: [350, 626, 9],
    42: { at: [650, 704, 1], as: 'warmer' },
    39: { at: [650, 580, 8], as: 'lapRug' },
    43: { at: [694, 452, 12], scale: 0.64 },
  },
  owners: {
    node_1: { figure: 'ke', at: [350, 702, 4], scale: 1.2, wears: [28, 30, 34, 37], side: [0, 500] },
    node_2: { figure: 'li', at: [650, 684, 4], scale: 1.2, wears: [32, 36, 38, 40, 44, 45], side: [500, 1000] },
  },
  front: [
    standing('desk', spot(0, 0), { z: 6 }),
    thing('remote', spot(500, 440), { z: 3 }),
    sprite('shoes=16', { at: spot(350, 694), z: 7 }),
    sprite('rings=15', { at: spot(350, 640), z: 10, active: false }),
  ],
  innocent: [
    thing('thermometer', spot(616, 120), { z: 1 }),
    thing('humidifier', spot(806, 444), { z: 11 }),
    actor('plug', spot(500, 664), { scale: 0.9, z: 9 }),
  ],
  above: [
    lastScene(
      'under',
      // On all fours, one from each season.
      actor('keDown', screenSpot(10, 1400), { scale: 1.66, angle: -34 }),
      actor('liDown', screenSpot(990, 1400), { scale: 1.66, angle: 34 }),
      standing('top=edge', screenSpot(0, 0)),
      actor('asleep', screenSpot(560, 1290), { scale: 1.7 }),
      thing('plugOf', screenSpot(376, 1270), { scale: 1.2 }),
    ),
  ],
});
