/*
 * Lays out eight pages, one ghost on each, with a closing picture above them. The page helper
 * joins what differs per ghost with a shared foreground: desk, stamps, and the examiner twice in
 * the same spot, calm and scared. The stamps and the scared examiner start inactive, and index.ts
 * reveals them by the names after the equals sign, so the names must agree in both places.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  type PageParts,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the stamps of the others lie on each desk, as soon as they have passed. */
const STAMPS = [
  [394, 690, -14],
  [322, 622, 24],
  [486, 640, -30],
  [402, 622, 40],
  [560, 700, -52],
  [306, 716, -70],
  [566, 618, -160],
] as const;
/**
 * Seven spots serve the seven other ghosts, so the index skips the page's own: on page 3, entries
 * 0 to 2 are pass0 to pass2 and entries 3 to 6 are pass4 to pass7. In pass4on3 the first number is
 * who passed and the second the desk it shows on, as index.ts builds it.
 */
const stampsOf = (page: number) =>
  STAMPS.map(([x, y, angle], i) =>
    sprite(`earlier=pass${i < page ? i : i + 1}on${page}`, { at: spot(x, y), angle, z: 5, active: false }),
  );

/** The ghost is behind the examiner's desk, in the place it haunts; he sits before us. */
const page = (i: number, title: string, { front = [], ...more }: PageParts): PageParts => ({
  title,
  ...more,
  front: [
    ...front,
    standing(`desk=desk${i}`, spot(0, 0), { z: 5 }),
    ...stampsOf(i),
    sprite(`passMark=pass${i}`, { at: spot(236, 656), z: 6, active: false }),
    actor(`kao=kao${i}`, spot(752, 740), { scale: 0.84, z: 8 }),
    actor(`scared=scared${i}`, spot(752, 740), { scale: 0.84, z: 8, active: false }),
    bubbleOf('考官:grandpa', spot(650, 290), { name: `verdict${i}` }),
  ],
});

/**
 * The call order of page has to follow HAUNTS and the pages of texts.ts. In the closing picture
 * horror, huddle and children carry screen coordinates inside their drawings and therefore sit at
 * (0, 0). The torch beam is part of horror, so moving white alone would part the torch from its
 * light.
 */
export default pagedScene({
  id: -22993,
  level,
  texts,
  pages: [
    page(0, '一号\n厕所鬼', {
      wears: [81],
      at: [400, 700],
      scale: 1.05,
      places: { 82: [180, 380, 2], 84: [784, 430, 2] },
      innocent: [thing('pumpkin', spot(470, 622), { z: 7 })],
    }),
    page(1, '二号\n床下鬼', { wears: [86, 87], at: [350, 850], places: { 85: [556, 578, 3] } }),
    page(2, '三号\n教室鬼', {
      wears: [88, 89],
      at: [400, 690],
      scale: 1.2,
      front: [standing('bench', spot(400, 690), { z: 2 })],
    }),
    page(3, '四号\n白帕', { wears: [90, 91], at: [420, 660], scale: 1.05 }),
    page(4, '五号\n镜中鬼', {
      wears: [92, 93],
      at: [410, 740],
      scale: 1.25,
      innocent: [thing('teeth', spot(520, 640), { z: 7 })],
    }),
    page(5, '六号\n楼上鬼', { wears: [95], at: [630, 410], scale: 0.6, places: { 94: [440, 392, 3] } }),
    page(6, '七号\n下雨鬼', { wears: [96, 97, 98], at: [420, 580], scale: 1.15 }),
    page(7, '八号\n加班鬼', {
      wears: [100],
      at: [400, 720],
      places: { 99: [500, 448, 4], 101: [602, 420, 4] },
      front: [standing('workDesk', spot(420, 500), { z: 2 })],
    }),
  ],
  spare: [83],
  above: [
    lastScene(
      'lane',
      standing('horror', screenSpot(0, 0)),
      standing('huddle', screenSpot(0, 0)),
      actor('white', screenSpot(474, 1320), { scale: 1.1 }),
      actor('sheeted', screenSpot(676, 1310)),
      standing('children', screenSpot(0, 0)),
    ),
  ],
});
