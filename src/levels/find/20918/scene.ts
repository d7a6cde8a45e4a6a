/*
 * Lays out the level: scenery, finds, pieces to drag and a closing screen, all handed to findScene
 * in one object. Where a name has an equals sign, the picture stands before it and the node after
 * it, which lets one claws picture serve as both claws and sign. The solution reaches pieces by
 * their node names, so renaming one here breaks its moves.
 */
import { actor, findScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import { BALL } from './places.ts';
import texts from './texts.ts';

/**
 * Some positions go in pairs and have to move together: the pad lies on find 7 at (196, 546), the
 * bone on find 5 at (806, 474), and the shade on the third of BALL.holes at (552, 362).
 */
export default findScene({
  id: -20918,
  tall: true,
  level,
  texts,
  scenery: [
    sprite('12=thing12', { at: spot(284, 490), active: false }),
    standing('sofa=101_touchShowNode', spot(262, 626)),
    actor('plays', spot(606, 664), { scale: 1.05, active: false }),
  ],
  innocent: [
    sprite('shade=shade', { at: spot(552, 362) }),
    sprite('claws=claws', { at: spot(420, 220) }),
    sprite('claws=sign', { at: spot(284, 590), scale: 0.5 }),
    sprite('fishbone=fishbone', { at: spot(512, 516) }),
    actor('dog', spot(600, 680), { scale: 1.3, z: 3 }),
    actor('cat', spot(780, 646), { scale: 1.1, z: 3 }),
    actor('guard', spot(330, 690), { scale: 1.3, z: 3, active: false }),
  ],
  finds: {
    1: { at: spot(300, 486), hidden: true },
    2: spot(414, 670),
    3: spot(90, 640),
    4: { at: spot(600, 684), size: [250, 70] },
    5: { at: spot(806, 474), size: [90, 80], painted: true },
    6: spot(60, 716),
    7: { at: spot(196, 546), hidden: true },
    8: { at: spot(780, 668), size: [170, 70] },
    9: spot(724, 236),
    10: spot(190, 668),
    11: spot(872, 282),
    12: { at: spot(284, 470), size: [130, 190], painted: true },
  },
  front: [actor('boxed', spot(790, 656), { active: false })],
  taps: [thing('corner', spot(474, 392))],
  things: {
    pad: { picture: 'pad', at: spot(196, 546) },
    ball: { picture: 'ball', at: BALL.tree },
    bone: { picture: '5', at: spot(806, 474) },
    carton: { picture: 'carton', at: spot(384, 528) },
  },
  above: [
    lastScene(
      'shot',
      sprite('flight=flight', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('kicks', screenSpot(268, 1290), { scale: 1.2 }),
      actor('dog2', screenSpot(596, 1320), { scale: [-1.6, 1.6] }),
      actor('cat2', screenSpot(776, 1340), { scale: [-1.6, 1.6] }),
    ),
  ],
});
