/** What lies inside: a house, a road or a wall cut open. Things stand in them by their names. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  light,
  line,
  type Nested,
  named,
  path,
  shade,
  stack,
  withTops,
} from '../draw/index.ts';
import { tiledRoof } from '../places/buildings.ts';
import { cutRoom } from '../places/furniture/roofs.ts';

const PAPERS = ['#FFE0B8', '#CFE9E4', '#F7CFDA', '#DDD6F5', '#FFEFB0', '#CFE3F7'];

export interface CutHouseOptions {
  width?: number;
  /** Height of a floor. */
  height?: number;
  wall?: string;
  roof?: string;
}

/**
 * A house cut open, floor by floor from above; what is in a room stands on its name: in a scene of your own
 * `cutHouse([['attic'], ['bed', 'bath'], ['kitchen', 'hall']])` and then `on('bath', 0.3)`. Origin in the middle of its foot.
 */
export function cutHouse(floors: readonly (readonly string[])[], options: CutHouseOptions = {}): Drawing {
  const { width: w = 700, height: h = 200, wall = '#EFE2D6', roof = '#B5634F' } = options;
  const beam = (x: number, y: number, wide: number, high: number) =>
    cel(path`M${x},${y}h${wide}v${high}h${-wide}z`, wall, { line: 4 });
  const rooms = floors.flatMap((floor, i) => {
    const foot = -(floors.length - 1 - i) * h;
    return floor.map((name, k) => {
      const [wide, left] = [w / floor.length, -w / 2 + (k * w) / floor.length];
      const colour = PAPERS[(i * 2 + k * 3) % PAPERS.length];
      const room = at(
        cutRoom({ width: wide, height: h, ...(colour && { colour }), dots: (i + k) % 2 === 1 }),
        left,
        foot,
      );
      return named(name, withTops([[left + 26, foot - 8, wide - 52]], room, k > 0 && beam(left - 8, foot - h, 16, h)));
    });
  });
  const top = -floors.length * h;
  return stack(
    rooms,
    floors.map((_, i) => beam(-w / 2 - 10, top + i * h - 8, w + 20, 16)),
    beam(-w / 2 - 18, top - 8, 20, -top + 16),
    beam(w / 2 - 2, top - 8, 20, -top + 16),
    beam(-w / 2 - 26, -6, w + 52, 22),
    named('roof', withTops([[-w * 0.4, top - 78, w * 0.8]], at(tiledRoof(w + 90, 84, roof), 0, top))),
  );
}

export interface CutGroundOptions {
  width?: number;
  depth?: number;
  /** What lies on top: asphalt, a lawn, or planks. */
  cover?: 'road' | 'lawn' | 'boards';
  /** A hollow down there, by its width and its height; things stand in it `on('hollow')`. */
  hollow?: readonly [width: number, height: number];
}

const COVERS = { road: '#6E6B85', lawn: '#7CBF63', boards: '#C98A4E' };

/** The ground cut open below a road: earth, stones, a pipe, and whoever lives there. Things stand on it `on('ground')`; origin in the middle of its surface. */
export function cutGround(options: CutGroundOptions = {}): Drawing {
  const { width: w = 1000, depth: d = 330, cover = 'road', hollow } = options;
  const earth = path`M${-w / 2},0h${w}v${d}h${-w}z`;
  const stones = Array.from({ length: Math.round((w * d) / 17000) }, (_, i) => {
    const [x, y] = [w * (((i * 0.618) % 1) - 0.5), 90 + (d - 110) * ((i * 0.377 + 0.2) % 1)];
    return cel(ellipse(x, y, 15 + (i % 3) * 6, 10 + (i % 2) * 5), '#A8907E', { line: 3.5 });
  });
  const [hw, hh] = hollow ?? [0, 0];
  const foot = Math.min(d - 24, 90 + hh);
  const cave = path`M${-hw / 2},${foot}q-22,${-hh * 0.9} ${hw * 0.22},${-hh}h${hw * 0.56}q${hw * 0.24 + 22},${hh * 0.1} ${hw * 0.22},${hh}z`;
  const soil = stack(
    fill(earth, '#9A6B4F'),
    fill(path`M${-w / 2},${d * 0.55}q${w / 4},-30 ${w / 2},0t${w / 2},0V${d}h${-w}z`, '#7F5544'),
    stones,
    !hollow && line(path`M${-w / 2},${d * 0.62}h${w}`, INK, 37),
    !hollow && line(path`M${-w / 2},${d * 0.62}h${w}`, '#9FB3C8', 28),
    !hollow && line(path`M${-w / 2},${d * 0.62 - 7}h${w}`, '#D5E0EA', 6),
  );
  const colour = COVERS[cover];
  return stack(
    clipTo(soil, earth),
    hollow && named('hollow', withTops([[-hw * 0.42, foot - 2, hw * 0.84]], cel(cave, '#4F3548', { shift: [0, 12] }))),
    named(
      'ground',
      withTops(
        [[-w * 0.344, 3, w * 0.688]],
        cel(path`M${-w / 2 - 8},0h${w + 16}v38h${-w - 16}z`, colour, {
          inside: fill(path`M${-w / 2},0h${w}v10h${-w}z`, light(colour, 0.25)),
        }),
        cover === 'road' && cel(path`M${-w / 2 - 8},38h${w + 16}v22h${-w - 16}z`, '#B9AFA8', { line: 4 }),
      ),
    ),
  );
}

/** A wall seen from its end, between two who live side by side: bricks under plaster. Origin at its foot. */
export function cutWall({ width: w = 46, height: h = 700, colour = '#C9705A' } = {}): Drawing {
  const joints = Array.from(
    { length: Math.floor(h / 30) },
    (_, i) => path`M${-w / 2},${-i * 30}h${w}M${i % 2 ? -w * 0.16 : w * 0.16},${-i * 30}v-30`,
  );
  return stack(
    cel(path`M${-w / 2 - 9},0V${-h}h${w + 18}V0z`, '#F3E9DD'),
    cel(path`M${-w / 2},0V${-h}h${w}V0z`, colour, { line: 3.5, inside: line(joints.join(''), shade(colour, 0.35), 4) }),
  );
}

/** Repeats itself after this width without a seam, for land that `passes` by: `endless(1000, road, at(tree(), 300, 0))`, from its left end. */
export function endless(width: number, ...parts: Nested[]): Drawing {
  const once = stack(...parts);
  const thrice = stack(at(once, -width, 0), once, at(once, width, 0));
  const { y, height } = once;
  const cut = clipTo(thrice, path`M0,${y}h${width}v${height}h${-width}z`);
  return framed(cut, 0, y, width, height);
}
