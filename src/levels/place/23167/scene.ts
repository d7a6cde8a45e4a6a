import {
  actor,
  closeUp,
  lastScene,
  on,
  placeScene,
  screenSpot,
  spot,
  sprite,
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
    node_1: { figure: 'dad', at: [356, 692], scale: 1.26, wears: [34, 36, 37, 40, 49], side: [0, 498], bubble: 575 },
    node_2: {
      figure: 'girl',
      at: [590, 690],
      scale: 0.94,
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
      actor('carries', screenSpot(672, 1322), { scale: 1.74 }),
      thing('hers', on('carries', 'chest')),
      actor('waits', screenSpot(306, 1322), { scale: 1.72 }),
      thing('his', on('waits', 'chest')),
    ),
  ],
});
