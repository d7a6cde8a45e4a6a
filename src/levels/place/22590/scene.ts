/*
 * Lays out the six tables as pages and the next noon as a last scene above them. `table` builds
 * what the pages have in common from the ids of their guests, with positions from SEATS, and each
 * page adds its food and props. Names join a picture to a node, as in `menu=paper1`: pictures.ts
 * supplies the left one, and index.ts works on the right one.
 */
import {
  actor,
  lastScene,
  node,
  type PageParts,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  withCards,
} from '../../../common/place/index.ts';
import level from './index.ts';
import { ROUND, SEATS } from './seats.ts';
import texts from './texts.ts';

/**
 * Placed by the drawing's own origin, so a table sits by its front edge. With `active` false the
 * node waits hidden until a step in index.ts shows it, as with the plaques and the clean plates.
 */
const own = (name: string, x: number, y: number, z: number, active = true) =>
  sprite(name, { at: spot(x, y), z, active, ownOrigin: true });

/** A dish that is too much for one; what somebody eats of it is gone as soon as they sit. */
const table = (i: number, title: string, ids: readonly number[], more: Partial<PageParts> = {}): PageParts => ({
  title,
  places: Object.fromEntries(
    ids.map((id) => {
      const { at = [500, 700], scale } = SEATS[id] ?? {};
      // `body` is the free place that stands there before, `man` the guest who takes it over. Both
      // use the spot and scale of the seat.
      return [id, { at, scale, as: `man${id}`, was: `body${id}`, acts: true }];
    }),
  ),
  scenery: [own(`seat=seat${i}a`, 262, 700, 0), own(`seat=seat${i}b`, 738, 700, 0), ...(more.scenery ?? [])],
  innocent: more.innocent,
  front: [
    own(`table${i}=table`, 500, 520, 2),
    ...(i === 3 ? [] : [own(`dish${i}=dish`, 500, i === 2 || i === 4 ? 396 : 484, 2)]),
    own(`clean=clean${i}`, 500, 470, 3, false),
    ...ids.map((id, n) =>
      own(`tag${id}=type${id}`, 500 + (n - (ids.length - 1) / 2) * (ids.length > 2 ? 156 : 230), 546, 4, false),
    ),
    ...(more.front ?? []),
  ],
});
/**
 * All food shares z 2 with the dish, so the lower part is listed first. Where index.ts has an
 * order in `needs`, the lists follow it: 2 before 1, 5 before 6 and 7, 10 before 11.
 */
const food = (id: number, x: number, y: number) => own(`food${id}=food${id}`, x, y, 2);

/**
 * The order of the pages counts: the first argument of `table` picks the dish and the seats,
 * `ends` in index.ts numbers the same pages from 1, and texts.ts lists its pages in this order
 * too.
 */
const scene = pagedScene({
  id: -22590,
  level,
  texts,
  pages: [
    table(0, '一号桌：煮鸡蛋', [3, 4], {
      front: [food(4, 500, 404), food(3, 500, 404)],
      innocent: [actor('dog', spot(500, 706), { z: 3 })],
    }),
    table(1, '二号桌：饺子', [1, 2], {
      front: [food(2, 500, 440), food(1, 500, 440)],
      innocent: [thing('jar', spot(500, 640), { z: 3 })],
    }),
    table(2, '三号桌：卤蛋汤面', [5, 6, 7], { front: [food(5, 500, 396), food(6, 500, 396), food(7, 560, 384)] }),
    table(3, '四号桌：没点呢', [8, 9], {
      front: [
        node('studentNode', { at: spot(500, 480), size: [420, 300], z: 1 }),
        sprite('menu=paper1', { at: spot(500, 406), z: 6, scale: 0.86 }),
        own('whatever=whatever', 500, 480, 5, false),
      ],
    }),
    table(4, '五号桌：一锅饭', [10, 11], {
      front: [food(10, 500, 396), food(11, 500, 396)],
      innocent: [actor('cat', spot(500, 702), { z: 3 })],
    }),
    table(5, '六号桌：剩一个', [12, 13], {
      front: [
        sprite('last=plate', { at: spot(500, 440), z: 4 }),
        own('halved=halved', 500, 440, 4, false),
        thing('girlHandNode', spot(370, 470), [120, 110], { z: 5, active: false }),
        thing('boyHandNode', spot(630, 470), [120, 110], { z: 5, active: false }),
      ],
    }),
  ],
  above: [
    lastScene(
      'noon',
      ...ROUND.map(([id, [x, y], scale]) => actor(`round${id}`, screenSpot(x, y), { scale })),
      standing('round', screenSpot(500, 1190)),
      standing('white', screenSpot(500, 986)),
      actor('asks', screenSpot(500, 1167), { scale: 1 }),
      standing('yolk', screenSpot(0, 0)),
    ),
  ],
});

export default withCards(scene);
