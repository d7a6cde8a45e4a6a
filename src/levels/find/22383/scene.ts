/*
 * Lays out the shop seen through the glasses, the street scene that ends the level, and three
 * pages that can be opened. Four finds start hidden, one each under the umbrella, the paper, the
 * lid and the car, and the rules bare them when that thing is used.
 */
import { actor, closeUp, findScene, node, type Prefab, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The touch area's y counts upwards, while the drawings count downwards: the recipe's 170 reaches
 * the ladle, which is drawn at -96 - 86 = -182.
 */
const page = (name: string, at: XY, size: XY): Prefab =>
  closeUp(name, sprite(`${name}Big=${name}Big`), node(`${name}Page`, { at, size }));

/**
 * The counter follows the maid and the cook, so it covers their lower halves.
 */
export default findScene({
  id: -22383,
  level,
  texts,
  scenery: [
    actor('maid', spot(322, 596), { scale: 0.72 }),
    actor('cook', spot(562, 586), { scale: 0.76 }),
    sprite('counter=counter', { at: spot(500, 390) }),
  ],
  innocent: [sprite('lucky=lucky', { at: spot(446, 388) }), sprite('cone=cone', { at: spot(894, 560), scale: 0.7 })],
  finds: {
    1: { at: spot(540, 640), hidden: true },
    2: { at: spot(234, 626), z: 1, hidden: true },
    3: spot(668, 378),
    4: spot(520, 502),
    5: spot(758, 264),
    6: { at: spot(682, 594), hidden: true },
    7: spot(232, 290),
    8: { at: spot(764, 396), hidden: true },
    9: spot(770, 632),
    10: spot(366, 420),
    11: spot(398, 240),
  },
  things: {
    umbrella: { picture: 'umbrella', at: spot(234, 628), ownOrigin: true, scale: 1.12 },
    paper: { picture: 'paper', at: spot(682, 560) },
    lid: { picture: 'lid', at: spot(764, 396) },
    smoveNode: { picture: 'car', at: spot(548, 622) },
  },
  front: [sprite('finder=finder', { at: spot(500, 390), z: 9 })],
  last: [
    sprite('doorway=doorway', { at: spot(500, 390) }),
    actor('spy', spot(664, 832), { scale: 1.2 }),
    sprite('sill=sill', { at: spot(640, 630), ownOrigin: true }),
    actor('granny', spot(404, 774), { scale: 1.12 }),
    sprite('knock=knock', { at: spot(556, 366) }),
    sprite('wages=wages', { at: spot(730, 690), active: false }),
  ],
  above: [
    page('recipe', [84, 170], [230, 170]),
    page('offer', [96, 16], [170, 130]),
    page('delivery', [-104, 50], [190, 240]),
  ],
});
