/*
 * Sets the stage for the bridge level: the big painted layers, the things to be changed, and the
 * last scene, to which the closing cuts under the name `gap`. `fist`, `fist2` and `beam` are areas
 * without a picture, and the rules in `index.ts` find them by name.
 */
import { actor, lastScene, node, screenSpot, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The node takes the name of its picture. At [0, 0] with its own origin, each layer keeps the
 * coordinates it was drawn in, so the layers fit together.
 */
const painted = (name: string) => sprite(`${name}=${name}`, { at: [0, 0], ownOrigin: true });

/**
 * The order of the scenery is the order of depth: water over the giant, slab over the traffic.
 * `free` and `bearer` wait inactive until the cat is dropped. In the last scene the arms are
 * called `lifted`, so that hiding `arms` does not concern them.
 */
export default tokenScene({
  id: -24305,
  level,
  texts,
  token: ['zhong', 'zhou', 'chuan', 'deng', 'pa', 'gai', 'tang', 'tan', 'peng', 'gang', 'gan', 'gui', 'cao', 'guo'],
  scenery: [
    painted('walls'),
    actor('giant', [0, -404], { scale: 1.55 }),
    painted('arms'),
    sprite('free=free', { at: [0, 0], ownOrigin: true, active: false }),
    painted('water'),
    painted('traffic'),
    painted('slab'),
  ],
  innocent: [
    actor('cat', [0, 192], { scale: 0.68 }),
    sprite('pier=pier', { at: [-322, -150] }),
    thing('beard', [0, 80], [200, 160]),
  ],
  things: {
    1: { at: [-236, 112], z: 1, to: [-236, 62] },
    2: { at: [-240, -60], to: [-226, -60] },
    3: { at: [0, -310], z: 4 },
    4: { at: [0, -186], z: 4 },
    5: [306, -250],
    6: { at: [224, 112], z: 1, to: [222, 40] },
    7: { at: [162, 70], z: 4 },
    8: { at: [-222, -250], z: 2, to: [-186, -262] },
    9: { at: [0, -72], z: 4, to: [14, -168] },
    10: { at: [292, -60], to: [284, -60] },
    11: { at: [-338, -60], z: 1, to: [-316, -60] },
    12: { at: [-326, -250], z: 1, to: [-312, -264] },
    13: { at: [306, 112], z: 1, to: [286, 40] },
    14: { at: [200, -250], z: 1 },
  },
  front: [
    node('fist', { at: [-160, 226], size: [110, 90] }),
    node('fist2', { at: [160, 226], size: [110, 90] }),
    node('beam', { at: [0, 284], size: [750, 96] }),
    actor('bearer', [-150, 128], { scale: 0.8, active: false }),
  ],
  above: [
    lastScene(
      'gap',
      actor('rest', screenSpot(500, 1386), { scale: 1.4 }),
      sprite('4new=lid', { at: screenSpot(500, 1216) }),
      sprite('arms=lifted', { at: screenSpot(500, 1022), ownOrigin: true, scale: 0.9 }),
      sprite('9new=scarf', { at: screenSpot(512, 1118), scale: 0.9 }),
      standing('river', screenSpot(500, 1284)),
      sprite('3new=boats', { at: screenSpot(500, 1284), scale: 1.1 }),
      standing('hushed', screenSpot(500, 606)),
      standing('slab', screenSpot(500, 950)),
      thing('nest', screenSpot(356, 752)),
      thing('dove', screenSpot(644, 752)),
      actor('catFree', screenSpot(500, 868), { scale: 0.72 }),
    ),
  ],
});
