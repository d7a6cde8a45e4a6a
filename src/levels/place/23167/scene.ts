/*
 * Arranges the board for this level as plain data handed to placeScene: loose things at fixed
 * spots, two figures, and harmless scenery. Above them wait two close-ups and a closing scene in
 * which each actor comes before the thing pinned to its chest.
 */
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

/**
 * The two side ranges share out the width, 0 to 488 and 492 to 1000, so the strip between them
 * belongs to neither figure.
 */
export default placeScene({
  id: -23167,
  level,
  texts,
  places: {
    35: [514, 486, 0],
    49: { at: [214, 420, 0], as: 'shelter' },
    43: { at: [786, 484, 0], as: 'leaning' },
    45: [196, 684, 3],
    38: [284, 684, 3],
    44: [760, 596, 1],
    53: [806, 684, 3],
    42: [728, 684, 3],
  },
  owners: {
    node_1: { figure: 'dad', at: [300, 692], scale: 1.26, wears: [34, 36, 37, 40], side: [0, 488], bubble: 575 },
    node_2: {
      figure: 'girl',
      at: [656, 690],
      scale: 0.98,
      wears: [41, 48, 50, 51],
      side: [492, 1000],
      bubble: 376,
    },
  },
  innocent: [thing('float', spot(626, 356)), thing('fish', spot(766, 360))],
  above: [
    closeUp('big1', sprite('photo1=screen1')),
    closeUp('big2', sprite('photo2=screen2')),
    lastScene(
      'blue',
      actor('carries', screenSpot(672, 1322), { scale: 1.74 }),
      sprite('hers=hers', { at: on('carries', 'chest'), ownOrigin: true }),
      actor('waits', screenSpot(306, 1322), { scale: 1.72 }),
      thing('his', on('waits', 'chest')),
    ),
  ],
});
