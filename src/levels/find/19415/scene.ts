/*
 * Places everything for the band's search scene and hands it to findScene with the rules and
 * texts. Many finds are just areas over players already painted in the background, while the
 * instruments in the scenery and the furniture are pictures of their own. The rules address
 * furniture and cup by the names given here, and the closing cuts to hall, the screen added at the
 * end.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  painted,
  screenSpot,
  spot,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Finds 3, 10 and 11 start hidden, and their nodes inactive, until the furniture at about the same
 * x is dropped elsewhere: shudui, tizi and diqiu. The areas follow the numbers of the painted
 * shelves and have to move with them.
 */
export default findScene({
  id: -19415,
  level,
  mark: [-108, 389],
  texts,
  scenery: [
    standing('scaleOfBooks', spot(82, 276), { scale: 0.84 }),
    standing('bassBroom', spot(936, 640)),
    standing('stand', spot(52, 716)),
    standing('drumBehind', spot(248, 640)),
    standing('tubaBehind', spot(742, 600)),
    standing('potted', spot(884, 740)),
    ...[3, 10, 11].map((id) => node(`thing${id}`, { active: false })),
  ],
  innocent: [
    thing('snorer', spot(90, 400), [130, 170]),
    standing('radiator', spot(110, 624), { scale: 0.66 }),
    standing('abacus', spot(878, 494), { scale: 0.66 }),
    node('eater', { at: spot(500, 180), size: [180, 170] }),
    standing('librarian', spot(500, 866), { scale: 0.98 }),
  ],
  finds: {
    1: painted(spot(52, 630), [110, 180]),
    2: painted(spot(280, 400), [190, 170]),
    3: { ...painted(spot(248, 570), [170, 140]), hidden: true },
    4: painted(spot(700, 180), [200, 170]),
    5: painted(spot(280, 180), [190, 170]),
    6: painted(spot(82, 210), [150, 130]),
    7: painted(spot(936, 460), [90, 320]),
    8: painted(spot(884, 680), [150, 130]),
    9: painted(spot(912, 180), [170, 170]),
    10: { ...painted(spot(720, 400), [190, 170]), hidden: true },
    11: { ...painted(spot(742, 560), [150, 190]), hidden: true },
    12: painted(spot(500, 400), [190, 170]),
  },
  things: {
    cup: { picture: 'cup', at: spot(610, 612) },
    tizi: { picture: 'tizi', at: spot(720, 576), ownOrigin: true },
    shudui: { picture: 'shudui', at: spot(246, 690), ownOrigin: true },
    diqiu: { picture: 'diqiu', at: spot(740, 696), ownOrigin: true },
  },
  above: [lastScene('hall', actor('conductor', screenSpot(500, 1360), { scale: 1.2 }))],
});
