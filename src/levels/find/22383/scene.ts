import { actor, bubbleOf, closeUp, findScene, node, type Prefab, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const page = (name: string): Prefab =>
  closeUp(name, sprite(`${name}Big=${name}Big`), node(`${name}Page`, { size: [440, 480] }));

export default findScene({
  id: -22383,
  level,
  texts,
  scenery: [actor('spy', spot(838, 700), { scale: 0.72, z: 2 })],
  finds: {
    1: { at: spot(548, 590), hidden: true },
    2: { at: spot(222, 606), z: 1, hidden: true },
    3: spot(640, 372),
    4: spot(176, 420),
    5: spot(834, 292),
    6: { at: spot(390, 552), hidden: true },
    7: spot(250, 262),
    8: { at: spot(500, 404), hidden: true },
    9: spot(742, 600),
    10: spot(366, 394),
    11: spot(500, 274),
  },
  things: {
    umbrella: { picture: 'umbrella', at: spot(222, 606), ownOrigin: true },
    paper: { picture: 'paper', at: spot(390, 552) },
    lid: { picture: 'lid', at: spot(500, 404) },
    smoveNode: { picture: 'car', at: spot(548, 606) },
  },
  front: [bubbleOf('排队的:woman', spot(330, 424), { size: [400, 90] })],
  above: [page('recipe'), page('offer'), page('delivery')],
});
