import { actor, findScene, lastScene, node, screenSpot, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The top of the long table. */
const TOP = 500;

export default findScene({
  id: -21149,
  level,
  texts,
  scenery: [
    sprite('window2=window2', { at: spot(196, 300), active: false }),
    sprite('window=window', { at: spot(196, 300) }),
    actor('clerk', spot(336, 640), { scale: 0.84 }),
    sprite('counter=counter', { at: spot(0, 0), ownOrigin: true }),
    sprite('trash2=trash2', { at: spot(196, 650), active: false }),
    sprite('trash=trash', { at: spot(196, 650) }),
    actor('master', spot(900, 560), { scale: 0.7 }),
    sprite('tan=tan', { at: spot(892, 540) }),
  ],
  innocent: [sprite('tofu=tofu', { at: spot(400, TOP - 22) }), sprite('pebbles=pebbles', { at: spot(452, 690) })],
  finds: {
    1: { at: spot(400, 150), hidden: true },
    2: { at: spot(196, 290), hidden: true },
    3: spot(900, 440),
    4: { at: spot(196, 590), hidden: true },
    5: spot(216, TOP - 40),
    6: spot(80, 560),
    7: spot(572, 284),
    8: spot(440, 296),
    9: spot(474, TOP - 42),
    10: spot(334, 666),
    11: spot(930, 690),
    12: { at: spot(716, 560), size: [190, 170], painted: true },
  },
  front: [
    node(
      'floss',
      { at: spot(622, 430), scale: 0.82 },
      ...[0, 1, 2, 3].map((i) => sprite(`floss${i}=piece${i}`, { active: i === 0, ownOrigin: true })),
    ),
    actor('girl', spot(714, 836), { scale: 1.2 }),
  ],
  // What she eats is as large as life, and the first thing that everybody suspects.
  taps: [node('sweet', { at: spot(622, 400), size: [210, 120] })],
  things: { cloud: { picture: 'cloud', at: spot(400, 150) } },
  above: [
    lastScene(
      'rain',
      sprite('drops=drops', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('wet', screenSpot(420, 1290), { scale: 1.5 }),
      actor('reports', screenSpot(716, 1280), { scale: 1.14 }),
    ),
  ],
});
