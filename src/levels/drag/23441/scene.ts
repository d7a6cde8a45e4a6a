/*
 * Lays the rooms out as a strip scene and ties them into one round of fright. ROOMS gives both the
 * spots and the links, and each link below 26 finds its target through nextTo. The closing scene,
 * named kitchen, is stacked on top from standing pictures and one actor.
 */
import { actor, lastScene, missing, screenSpot, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import level, { FRIGHTENED, floorAt, HEIGHT, LOW, ROOMS, WIDTH } from './index.ts';
import texts from './texts.ts';

/** Everybody has frightened the next one, and the last one the first. */
const ROUND = [8, ...Array.from({ length: 26 }, (_, i) => i + 1).filter((id) => id !== 8)];

/**
 * ROUND opens with 8 and then runs upwards without it, so 8 leads to 1, 7 leads to 9, and 26 would
 * wrap back to 8. An id that is not in ROUND has index -1 and so also yields 8.
 */
const nextTo = (id: number): number => ROUND[(ROUND.indexOf(id) + 1) % ROUND.length] ?? 8;
/**
 * Spots sit LOW beneath the room's own point, while the glow stays on that point. Object.entries
 * hands out ids as strings, hence Number before each comparison.
 */
export default stripScene({
  id: -23441,
  level,
  texts,
  frame: 'own',
  board: [sprite('wall=wall')],
  size: [122, 137],
  plates: false,
  chart: [WIDTH, HEIGHT],
  start: -630,
  zoom: [0.9, 0.9],
  spots: Object.entries(ROOMS).map(([id, [x, y]]) => [id, [x, y - LOW]] as const),
  links: Object.fromEntries(
    Object.entries(ROOMS).map(([id, [x, y]]) => [
      id,
      [
        { at: [x, y] as const, picture: Number(id) in FRIGHTENED ? 'gleam' : 'glow' },
        // The last one has nobody left to frighten.
        ...(Number(id) < 26 ? [{ to: nextTo(Number(id)), picture: 'scream', width: 44 }] : []),
      ],
    ]),
  ),
  innocent: [standing('coats', [110, floorAt(3) - 96])],
  over: [missing()],
  above: [
    lastScene(
      'kitchen',
      standing('far', screenSpot(0, 0)),
      standing('near', screenSpot(0, 0)),
      actor('paBai', screenSpot(500, 1330), { scale: 0.76 }),
      standing('blanket', screenSpot(0, 0)),
      standing('backs', screenSpot(0, 0)),
    ),
  ],
});
