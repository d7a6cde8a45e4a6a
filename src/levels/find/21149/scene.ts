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
    actor('clerk', spot(352, 660), { scale: 0.84 }),
    sprite('counter=counter', { at: spot(0, 0), ownOrigin: true }),
    sprite('trash2=trash2', { at: spot(216, 642), active: false }),
    sprite('trash=trash', { at: spot(216, 642) }),
    actor('master', spot(900, 560), { scale: 0.7 }),
    sprite('tan=tan', { at: spot(892, 540) }),
  ],
  innocent: [
    sprite('tofu=tofu', { at: spot(388, TOP - 22) }),
    sprite('pebbles=pebbles', { at: spot(62, 690) }),
    // The only cloud that is where it should be.
    node('duty', { at: spot(140, 100), size: [220, 90] }),
  ],
  finds: {
    1: { at: spot(944, 146), hidden: true },
    2: { at: spot(196, 290), hidden: true },
    3: spot(900, 440),
    4: { at: spot(216, 582), hidden: true },
    5: spot(266, TOP - 40),
    // Half of him is seen, and tells that there is more to see.
    6: spot(166, 540),
    7: spot(470, 236),
    8: spot(332, 228),
    9: spot(466, TOP - 42),
    10: spot(420, 648),
    11: spot(930, 690),
    12: { at: spot(736, 575), size: [190, 170], painted: true },
  },
  front: [
    node(
      'floss',
      { at: spot(646, 412), scale: 0.95 },
      ...[0, 1, 2, 3].map((i) => sprite(`floss${i}=piece${i}`, { active: i === 0, ownOrigin: true })),
    ),
    actor('girl', spot(728, 874), { scale: 1.3 }),
  ],
  // What she eats is as large as life, and the first thing that everybody suspects.
  taps: [
    node('sweet', { at: spot(646, 390), size: [260, 130] }),
    node('seller', { at: spot(900, 322), size: [120, 96] }),
  ],
  things: { cloud: { picture: 'cloud', at: spot(948, 140) } },
  above: [
    lastScene(
      'rain',
      sprite('drops=drops', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('wet', screenSpot(420, 1290), { scale: 1.5 }),
      actor('reports', screenSpot(716, 1280), { scale: 1.14 }),
    ),
  ],
});
