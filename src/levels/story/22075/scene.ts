/*
 * Builds the tailor's back room from sprites, actors and finds, and adds the last screen, `fit`,
 * to which the rules cut when all is done. The rules know the nodes by the names given here, such
 * as `peek`, `sack` or `102_touchShowNode`, so a renamed node has to be renamed there too. Nodes
 * that start with `active: false` are brought in later by those rules.
 */
import { actor, findScene, lastScene, screenSpot, spot, sprite, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * What replaces something shares its spot: `half` and `dress` stand exactly where the dummy does,
 * and `whole` lies over find 2. The sack has her spot and scale too, with z 2 against her 1, so it
 * comes down over her head. Move one of such a set and the others have to follow.
 */
export default findScene({
  id: -22075,
  level,
  texts,
  scenery: [sprite('coat=coat', { at: spot(440, 196) })],
  finds: {
    1: spot(590, 176),
    2: { at: spot(884, 284), hidden: true },
    3: { at: spot(872, 450), hidden: true },
    4: { at: spot(452, 236), hidden: true },
    5: { at: spot(498, 476), painted: true, size: [66, 90] },
    6: spot(958, 520),
    7: { at: spot(784, 466), painted: true, size: [76, 76] },
    8: { at: spot(160, 400), hidden: true },
    9: { at: spot(718, 543), painted: true, size: [76, 70] },
    10: { at: spot(610, 430), painted: true, size: [86, 90] },
  },
  front: [
    sprite('whole=whole', { at: spot(884, 284), active: false }),
    sprite('greened=greened', { at: spot(936, 640), active: false }),
    actor('girl', spot(744, 702), { scale: 0.96 }),
    actor('grandpa', spot(576, 702), { scale: 0.96 }),
    sprite('half=half', { at: spot(446, 714), ownOrigin: true, scale: 1.16, active: false }),
    sprite('dress=dress', { at: spot(446, 714), ownOrigin: true, scale: 1.16, active: false }),
    sprite('shout=shout', { at: spot(268, 136), active: false }),
    sprite('sack=sack', { at: spot(310, 822), ownOrigin: true, scale: 1.26, z: 2, active: false }),
  ],
  innocent: [
    sprite('peek=peek', { at: spot(250, 240) }),
    sprite('dummy=dummy', { at: spot(446, 714), ownOrigin: true, scale: 1.16 }),
    actor('grandma', spot(310, 822), { scale: 1.26, z: 1 }),
    sprite('bag=bag', { at: spot(486, 716), ownOrigin: true, scale: 0.74, z: 2 }),
  ],
  things: {
    '102_touchShowNode': { picture: 'chest', at: spot(884, 284) },
    '103_touchShowNode': { picture: 'shut', at: spot(884, 424) },
    '104_touchShowNode': { picture: 'pocket', at: spot(452, 246) },
    cloth: { picture: 'cloth', at: spot(936, 640) },
    '108_touchShowNode': { picture: 'door', at: spot(160, 368) },
  },
  above: [
    lastScene(
      'fit',
      sprite('seat=seat', { at: screenSpot(350, 1320), ownOrigin: true, scale: 1.6 }),
      actor('bride', screenSpot(350, 1190), { scale: 1.7, by: 'lap' }),
      actor('suited', screenSpot(630, 1310), { scale: 1.62 }),
      thing('label', screenSpot(640, 1000)),
      sprite('stool=stool', { at: screenSpot(496, 1286), ownOrigin: true, scale: 0.9 }),
    ),
  ],
});
