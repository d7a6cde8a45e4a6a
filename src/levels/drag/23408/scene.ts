import { actor, lastScene, type Prefab, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The one card is in the player's own glove; each time it is taken, the next one looks the same. */
const CARD = [0, -384] as const;
const cards = Array.from({ length: 14 }, () => CARD);

const shown = (name: string, x: number, y: number, scale = 1): Prefab =>
  sprite(`${name}=end${name}`, { at: screenSpot(x, y), ownOrigin: true, scale });

export default tokenScene({
  id: -23408,
  level,
  texts,
  token: 'token',
  tokens: cards,
  scenery: [sprite('chair=chair', { at: [-26, -272], ownOrigin: true }), sprite('crate=crate', { at: [262, -250] })],
  innocent: [
    actor('guo', [-262, -98], { scale: 0.6 }),
    actor('nuo', [-22, -206], { scale: 0.56, by: 'lap', z: 1 }),
    sprite('panda=panda', { at: [-318, -452], ownOrigin: true, z: 4, scale: 0.4 }),
    sprite('coal=coal', { at: [-146, -268], ownOrigin: true, z: 1 }),
  ],
  front: [sprite('glove=glove', { at: CARD, ownOrigin: true })],
  things: {
    1: { at: [-190, -440], z: 4 },
    2: { at: [-220, -330], z: 3, scale: 0.9 },
    3: { at: [128, -306], scale: 0.74, z: 1 },
    4: { at: [-262, -96], z: -2 },
    5: { at: [116, -96], z: -2 },
    6: { at: [214, -212], scale: 0.86, z: 1 },
    7: { at: [290, -440], z: 4, scale: 0.9 },
    8: { at: [310, -210], scale: 0.74, z: 1 },
    9: { at: [170, -420], z: 3 },
    10: { at: [272, 156], z: -1 },
    11: { at: [-262, 206], z: -1 },
    12: { at: [-64, -88], scale: 0.72, z: -3 },
    13: { at: [272, -96], z: -2 },
    14: { at: [-300, -250], scale: 0.8, z: 1 },
  },
  figures: ['3', '3new'],
  above: [
    sprite('thumb=thumb', { at: CARD, ownOrigin: true }),
    lastScene(
      'end',
      actor('hides', screenSpot(590, 800), { scale: 0.7 }),
      shown('5new', 590, 971),
      shown('4new', 238, 971),
      actor('empty', screenSpot(238, 975), { scale: 0.62 }),
      shown('13new', 772, 971),
      shown('10new', 772, 719),
      shown('glove', 500, 1180, 2),
      shown('pass', 500, 1180, 1.3),
      shown('thumb', 480, 1180, 2),
    ),
  ],
});
