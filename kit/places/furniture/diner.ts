/** What a restaurant has besides tables: a hatch to the kitchen, a belt of plates, a window full of steam. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  light,
  line,
  path,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import type { Leaf } from '../plans/plan.ts';
import { STEEL, WHITE_WARE } from './parts.ts';
import { stool } from './seats.ts';
import { table } from './tables.ts';

/** A small table with two stools; guests sit at its sides. Things stand on it at 92. Origin in the middle of its feet. */
export function tableForTwo({ cloth = '#FFF6E6', colour = '#E5566F', upturned = false } = {}): Drawing {
  const seat = stool({ width: 52, colour });
  return withTops(
    [[-58, -90, 116]],
    !upturned && [-94, 94].map((x) => at(seat, x, 4, { scale: 0.8 })),
    table({ width: 128, height: 92, cloth }),
    upturned && [-30, 30].map((x) => at(seat, x, -190, { scale: 0.74, turn: 180 })),
  );
}

/** An opening in the wall toward a hot kitchen, its shutter up or down. Cooks stand behind its 'counter'. Origin in the middle of its sill. */
export function servingHatch({ width: w = 460, height: h = 220, leaf = 'open' as Leaf } = {}): Drawing {
  const hole = roundRect(-w / 2, -h, w, h, 8);
  const drop = { open: 34, ajar: h * 0.5, shut: h }[leaf];
  const tiles = Array.from({ length: 6 }, (_, i) => path`M${-w / 2},${-h + i * 44}h${w}`).join('');
  const pans = ['cooking', 'spoon', 'fork-and-knife'].map((name, i) =>
    at(prop(name, 52, { line: 3.5 }), -w * 0.28 + i * w * 0.28, -h + 78),
  );
  const slats = Array.from(
    { length: Math.floor(drop / 16) },
    (_, i) => path`M${-w / 2 + 4},${-h + 12 + i * 16}h${w - 8}`,
  ).join('');
  return withTops(
    [[-w / 2, -4, w]],
    rod(hole, STEEL, 33, { line: 5 }),
    cel(hole, '#FFE3B0', {
      line: 4,
      shift: [0, 16],
      shade: '#E0A878',
      inside: stack(line(tiles, '#F0C890', 4), line(path`M${-w / 2},${-h + 50}h${w}`, INK, 9), pans),
    }),
    cel(path`M${-w / 2 + 2},${-h}h${w - 4}v${drop}h${-w + 4}z`, '#B9C3D6', {
      line: 4,
      inside: line(slats, '#8E9BB8', 4),
    }),
  );
}

/** Slips of paper on a string: what has been ordered. Origin in the middle. */
export function orderSlips(width = 380): Drawing {
  const count = Math.round(width / 62);
  return stack(
    line(path`M${-width / 2},0h${width}`, INK, 5),
    Array.from({ length: count }, (_, i) => {
      const x = (i + 0.5) * (width / count) - width / 2;
      return at(
        stack(
          cel('M-18,0h36v52l-9,-6l-9,6l-9,-6l-9,6z', '#FFF9EE', { line: 3.5 }),
          line('M-10,14h20M-10,25h14', '#9A8FA6', 4),
        ),
        x,
        2,
        { turn: (i % 3) * 4 - 4 },
      );
    }),
  );
}

/** A belt that carries plates past everybody; `goods` ride on it. Origin in the middle of its foot. */
export function plateBelt({ width: w = 1000, goods = [] as readonly Drawing[], colour = '#8E4F36' } = {}): Drawing {
  const tints = ['#5B9BD0', '#E5566F', '#FFCB3D', '#5CC94C'];
  const count = Math.max(5, Math.floor(w / 160));
  const plates = Array.from({ length: count }, (_, i) => {
    const x = (i + 0.5) * (w / count) - w / 2;
    const thing = goods[i % Math.max(1, goods.length)];
    return stack(
      cel(ellipse(x, -124, 52, 13), WHITE_WARE, { line: 4 }),
      line(ellipse(x, -124, 38, 8), tints[i % 4], 4),
      thing && at(thing, x - thing.x - thing.width / 2, -124 - thing.y - thing.height + 3),
    );
  });
  const links = Array.from({ length: Math.round(w / 40) }, (_, i) => path`M${i * 40 - w / 2},-118v30`).join('');
  return stack(
    cel(path`M${-w / 2},-90h${w}v90h${-w}z`, colour, {
      inside: fill(path`M${-w / 2},-60h${w}v8h${-w}z`, light(colour, 0.3)),
    }),
    cel(path`M${-w / 2},-122h${w}v34h${-w}z`, '#6E6486', { inside: line(links, '#8C86A4', 5) }),
    plates,
  );
}

/** Steam on a pane with a place that a sleeve has wiped. Origin in its middle; as wide and high as the pane. */
export function steamedPane(w: number, h: number, wiped = true): Drawing {
  const drops = Array.from(
    { length: 9 },
    (_, i) => path`M${((i * 0.618) % 1) * (w - 40) - w / 2 + 20},${-h * 0.1 + ((i * 37) % 50)}v${30 + ((i * 23) % 60)}`,
  ).join('');
  const wipe = path`M${-w * 0.26},${h * 0.02}q${w * 0.1},${-h * 0.3} ${w * 0.3},${-h * 0.2}t${w * 0.2},${h * 0.24}t${-w * 0.28},${h * 0.14}t${-w * 0.22},${-h * 0.18}z`;
  const area = roundRect(-w / 2, -h / 2, w, h, 8);
  return stack(
    {
      ...fill(area, '#EEF3F8'),
      svg: `<path d="${area}${wiped ? wipe : ''}" fill="#EEF3F8" fill-rule="evenodd" opacity="0.8"/>`,
    },
    fill(
      area,
      gradient([
        ['#FFFFFF', 0.3],
        ['#FFFFFF', 0],
      ]),
    ),
    line(drops, '#C9DCEC', 5, { opacity: 0.8 }),
  );
}

/** A rack with a hanging duck, as in a kitchen's window. */
export function roastRack({ width: w = 200 } = {}): Drawing {
  return stack(
    rod(path`M${-w / 2},0h${w}`, STEEL, 6, { line: 4 }),
    [-0.3, 0, 0.3].map((x) =>
      stack(
        line(path`M${x * w},0v16`, INK, 5),
        cel(path`M${x * w - 8},14h16q4,20 14,34q12,40 -22,42q-34,-2 -22,-42q10,-14 14,-34z`, shade(WOOD.cabinet, 0.14)),
      ),
    ),
  );
}
