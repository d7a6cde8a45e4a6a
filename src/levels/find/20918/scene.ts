import { actor, findScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20918,
  level,
  texts,
  scenery: [
    sprite('12=thing12', { at: spot(284, 490), active: false }),
    standing('sofa=101_touchShowNode', spot(262, 626)),
    actor('dog', spot(604, 704), { scale: 0.74 }),
    actor('cat', spot(784, 704), { scale: 0.74 }),
  ],
  innocent: [sprite('shade=shade', { at: spot(552, 362) }), sprite('claws=claws', { at: spot(420, 220) })],
  finds: {
    1: spot(695, 586),
    2: spot(440, 676),
    3: spot(90, 640),
    4: spot(470, 560),
    5: spot(914, 506),
    6: spot(130, 716),
    7: spot(190, 546),
    8: spot(900, 690),
    9: spot(782, 190),
    10: spot(300, 690),
    11: spot(896, 282),
    12: { at: spot(284, 470), size: [130, 190], painted: true },
  },
  above: [
    lastScene(
      'shot',
      sprite('flight=flight', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('kicks', screenSpot(290, 1290), { scale: 1.2 }),
      actor('dog2', screenSpot(610, 1310), { scale: 0.96 }),
      actor('cat2', screenSpot(756, 1310), { scale: 0.96 }),
    ),
  ],
});
