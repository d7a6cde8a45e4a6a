/*
 * Lays out the hut in layers. The blue cold lies in the scenery, the twelve things and the man are
 * sorted by z, and the bear's arms and stove frame go in front. The spring picture waits above
 * them for the closing cut.
 */
import { actor, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The token order differs from the thing ids; wants pairs them by name. Hug starts inactive
 * because the run of thing 1 shows it, hiding chair and cold as well.
 */
export default tokenScene({
  id: -24111,
  level,
  texts,
  token: ['squirrel', 'otter', 'fox', 'hen', 'yak', 'rabbit', 'bird', 'bear', 'dog', 'owl', 'beaver', 'sheep'],
  scenery: [standing('cold', [0, 0])],
  things: {
    1: { at: [0, -250], z: 1 },
    2: { at: [-216, 254], z: 0 },
    3: { at: [230, -292], z: 6 },
    4: { at: [0, 150], z: 5 },
    5: { at: [0, -36], z: 5 },
    6: { at: [-256, -266], z: 6 },
    7: { at: [0, -234], scale: 1.4, z: 7 },
    8: { at: [248, -96], z: 0 },
    9: { at: [-8, -176], z: 5 },
    10: { at: [0, -262], to: [0, -292], z: 6 },
    11: { at: [214, 282], z: 0 },
    12: { at: [70, -76], z: 4 },
  },
  innocent: [
    standing('chair', [0, -270], { z: 2 }),
    thing('fish', [-270, 70], { z: 0 }),
    thing('thermometer', [-92, 262], { z: 0 }),
    actor('ye', [0, -130], { by: 'lap', scale: 1.24, z: 3 }),
  ],
  front: [standing('hug', [0, -20], { active: false }), standing('stove', [0, 0])],
  above: [
    lastScene(
      'spring',
      thing('blossom', screenSpot(724, 590)),
      actor('host', screenSpot(752, 1190), { scale: 1 }),
      standing('table', screenSpot(800, 1110)),
      actor('payer', screenSpot(366, 1236), { scale: 0.92 }),
      standing('tenants', screenSpot(340, 1326)),
    ),
  ],
});
