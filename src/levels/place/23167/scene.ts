import {
  actor,
  closeUp,
  lastScene,
  on,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23167,
  level,
  texts,
  places: {
    35: [234, 606, 2],
    45: [196, 684, 3],
    38: [284, 684, 3],
    44: [760, 596, 1],
    53: [806, 684, 3],
    42: [728, 684, 3],
  },
  owners: {
    node_1: { figure: 'dad', at: [372, 690], scale: 1.08, wears: [34, 36, 37, 40, 49], side: [0, 498], bubble: 560 },
    node_2: {
      figure: 'girl',
      at: [624, 690],
      scale: 1.08,
      wears: [41, 43, 48, 50, 51],
      side: [502, 1000],
      bubble: 560,
    },
  },
  innocent: [thing('float', spot(786, 346)), thing('fish', spot(310, 364))],
  above: [
    closeUp('big1', sprite('photo1=screen1')),
    closeUp('big2', sprite('photo2=screen2')),
    lastScene(
      'blue',
      actor('fishes', screenSpot(634, 1318), { scale: 1.62 }),
      thing('hers', on('fishes', 'chest')),
      actor('paints', screenSpot(398, 1320), { scale: 1.46 }),
      thing('his', on('paints', 'chest')),
      standing('float=float2', screenSpot(754, 866), { scale: 1.1 }),
    ),
  ],
});
