import {
  actor,
  backdrop,
  label,
  levelScene,
  node,
  sprite,
  TokenSwapLevel,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Middle of the thing's foot, and the size of what can be hit. */
const THINGS: readonly (readonly [at: XY, size: XY])[] = [
  [
    [-262, 232],
    [150, 130],
  ],
  [
    [262, -34],
    [170, 140],
  ],
  [
    [92, -150],
    [110, 170],
  ],
  [
    [-6, -300],
    [150, 130],
  ],
  [
    [286, -330],
    [150, 150],
  ],
  [
    [262, 162],
    [110, 110],
  ],
  [
    [-304, -330],
    [130, 200],
  ],
  [
    [262, 296],
    [110, 100],
  ],
  [
    [-206, -40],
    [100, 90],
  ],
  [
    [-308, -40],
    [100, 90],
  ],
  [
    [0, 216],
    [150, 150],
  ],
];

export default levelScene(
  {
    id: -23210,
    type: TokenSwapLevel,
    level,
    texts,
    above: [label('lblcTime', '', { at: [0, 425], fontSize: 34, weight: 900 })],
  },
  node(
    'touchM',
    { size: [1000, 1750] },
    node(
      'page0',
      {},
      backdrop(),
      actor('grandpa', [-112, -232], { scale: 0.86 }),
      actor('cat', [176, -262]),
      node(
        'body',
        {},
        ...THINGS.flatMap(([at], i) => [
          sprite(`${i + 1}=part_${i + 1}`, { at, ownOrigin: true }),
          sprite(`${i + 1}new=new_${i + 1}`, { at, ownOrigin: true }),
        ]),
      ),
      node(
        'areaRoot',
        {},
        ...THINGS.map(([[x, y], size], i) => node(`area_${i + 1}`, { at: [x, y + size[1] / 2], size })),
      ),
      sprite('purse', { picture: 'common/tray', at: [0, -408], size: [700, 104] }),
      node(
        'gold',
        {},
        ...Array.from({ length: 11 }, (_, i) => sprite(`money=money${i}`, { at: [(i - 5) * 58, -406 + (i % 2) * 10] })),
      ),
    ),
  ),
);
