import { actor, bubbleOf, closeUp, findScene, node, type Prefab, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const page = (name: string): Prefab =>
  closeUp(name, sprite(`${name}Big=${name}Big`), node(`${name}Page`, { size: [440, 480] }));

export default findScene({
  id: -22383,
  level,
  texts,
  scenery: [actor('spy', spot(795, 712), { scale: 0.62 })],
  finds: {
    1: { at: spot(570, 610), hidden: true },
    2: { at: spot(270, 636), z: 1 },
    3: spot(630, 380),
    4: spot(226, 440),
    5: spot(800, 390),
    6: spot(440, 560),
    7: spot(300, 240),
    8: spot(500, 396),
    9: spot(715, 560),
    10: spot(330, 396),
    11: spot(500, 272),
  },
  things: { smoveNode: { picture: 'car', at: spot(590, 650) } },
  front: [bubbleOf('排队的:woman', spot(330, 480), { size: [400, 90] })],
  above: [page('recipe'), page('offer'), page('delivery')],
});
