import { actor, lastScene, placeScene, screenSpot, spot, sprite, standing } from '../../../common/place/index.ts';
import level, { hers, his } from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24431,
  level,
  texts,
  owners: {
    a1: { figure: 'boy', at: [364, 706], scale: 0.95, wears: his },
    a2: { figure: 'girl', at: [648, 706], scale: 0.95, wears: hers },
  },
  innocent: [
    sprite('toothbrush=toothbrush', { at: spot(506, 626) }),
    sprite('marriage=marriage', { at: spot(506, 548) }),
  ],
  above: [
    lastScene(
      'island',
      actor('paster', screenSpot(500, 1150), { scale: 0.7 }),
      actor('beach', screenSpot(290, 1316), { scale: 1.2 }),
      standing('flipper=flipper1', screenSpot(256, 1312)),
      standing('flipper=flipper2', screenSpot(330, 1312)),
      actor('snow', screenSpot(710, 1316), { scale: 1.2 }),
    ),
  ],
});
