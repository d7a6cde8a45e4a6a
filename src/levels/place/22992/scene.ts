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
      standing('hanging=hair', screenSpot(290, 860), { scale: 1.3 }),
      actor('keDown', screenSpot(290, 280), { scale: 1.5, angle: 180 }),
      actor('liDown', screenSpot(710, 280), { scale: 1.5, angle: 180 }),
      standing('top=edge', screenSpot(0, 0)),
      standing('bareHands', screenSpot(290, 554)),
      standing('gloves', screenSpot(710, 554)),
      standing('bath', screenSpot(228, 1250), { scale: 0.9 }),
      thing('hares', screenSpot(776, 1290), { scale: 1.3 }),
      actor('asleep', screenSpot(590, 1230), { scale: 1.5 }),
      thing('plugOf', screenSpot(440, 1220)),
    ),
  ],
});
