import { actor, lastScene, placeScene, screenSpot, spot, sprite } from '../../../common/place/index.ts';
import level, { hers, his } from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24431,
  level,
  texts,
  owners: {
    a1: { figure: 'boy', at: [320, 706], scale: 0.95, wears: his },
    a2: { figure: 'girl', at: [690, 706], scale: 0.95, wears: hers },
  },
  innocent: [
    sprite('toothbrush=toothbrush', { at: spot(452, 620) }),
    sprite('marriage=marriage', { at: spot(560, 616) }),
  ],
  above: [
    lastScene(
      'island',
      actor('paster', screenSpot(500, 880), { scale: 0.6 }),
      actor('beach', screenSpot(276, 1300), { scale: 1.14 }),
      actor('snow', screenSpot(724, 1300), { scale: 1.14 }),
    ),
  ],
});
