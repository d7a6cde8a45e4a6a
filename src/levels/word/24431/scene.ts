/*
 * Stages the two travellers with their lists of clothes from the level, two props that belong to
 * neither, and the closing island picture.
 */
import { actor, lastScene, placeScene, screenSpot, spot, sprite, standing } from '../../../common/place/index.ts';
import level, { hers, his } from './index.ts';
import texts from './texts.ts';

/**
 * Both flippers share one drawing, so each needs its own id after the equals sign. They follow the
 * beach figure in order to cover his feet.
 */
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
    sprite('marriage=marriage', { at: spot(506, 540), scale: 1.3 }),
  ],
  above: [
    lastScene(
      'island',
      actor('beach', screenSpot(276, 1316), { scale: 1.4 }),
      standing('flipper=flipper1', screenSpot(236, 1312), { scale: 1.16 }),
      standing('flipper=flipper2', screenSpot(322, 1312), { scale: 1.16 }),
      actor('snow', screenSpot(724, 1316), { scale: 1.4 }),
    ),
  ],
});
