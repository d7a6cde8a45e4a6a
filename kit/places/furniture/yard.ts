/** What yards and sheds are full of: sheets on lines, barrels, taps, a roof on posts, heaps. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';

/** A large sheet on pegs, long enough to stand behind; origin in the middle of its upper edge. */
export function sheet({ width: w = 210, height: h = 230, colour = '#FFFFFF', stripe = '' } = {}): Drawing {
  const [l, r] = [-w / 2, w / 2];
  const shape = path`M${l},0Q0,14 ${r},0Q${r - 8},${h * 0.5} ${r + 4},${h}Q${w * 0.3},${h - 14} ${w * 0.12},${h + 2}T${l - 4},${h - 4}Q${l + 10},${h * 0.5} ${l},0z`;
  const bands = [0.2, 0.5, 0.8].map((t) => path`M${l - 10},${h * t}h${w + 20}`).join('');
  const folds = path`M${l + w * 0.24},8q10,${h * 0.4} -4,${h}M${l + w * 0.62},10q-12,${h * 0.4} 2,${h}`;
  return stack(
    cel(shape, colour, {
      shift: [-9, -3],
      inside: stack(stripe && line(bands, stripe, 16), line(folds, shade(colour, 0.2), 5)),
    }),
    [l + 16, 0, r - 16].map((x) => cel(roundRect(x - 5, x ? -9 : -3, 10, 24, 3), WOOD.floor, { line: 3 })),
  );
}

/** A line between two poles, `height` above the ground; sheets hang from it. Origin in its middle, on the ground. */
export function clothesLine(width = 700, height = 270): Drawing {
  const pole = (x: number) =>
    stack(at(groundShadow(50, 10), x, 0), rod(path`M${x},0V${-height - 12}M${x - 22},${-height - 4}h44`, '#9A8FB6', 9));
  return stack(
    pole(-width / 2),
    pole(width / 2),
    line(path`M${-width / 2},${-height}Q0,${-height + 22} ${width / 2},${-height}`, INK, 5),
  );
}

/** An oil drum or a barrel of wood, room for one. Origin at its foot. */
export function barrel({ width: w = 104, colour = '#4F9BC4' as string, water = false } = {}): Drawing {
  const h = w * 1.28;
  const hoop = (y: number) => path`M${-w / 2 - 2},${y}Q0,${y + 12} ${w / 2 + 2},${y}`;
  return stack(
    groundShadow(w * 1.15, 18),
    cel(
      path`M${-w / 2},${-h}Q${-w * 0.58},${-h / 2} ${-w / 2},-6Q0,10 ${w / 2},-6Q${w * 0.58},${-h / 2} ${w / 2},${-h}z`,
      colour,
      {
        inside: line(hoop(-h * 0.3) + hoop(-h * 0.66), shade(colour, 0.36), 7),
      },
    ),
    cel(ellipse(0, -h, w / 2, w * 0.13), water ? '#8FD3F2' : shade(colour, 0.4), { shift: [0, 3] }),
  );
}

/** A roof of corrugated sheet on two posts; origin in the middle, on the ground. */
export function shelter({ width: w = 620, height: h = 300, colour = '#5FA8C9' as string } = {}): Drawing {
  const ribs = Array.from({ length: Math.round(w / 34) }, (_, i) => path`M${-w / 2 + i * 34},${-h - 60}l-10,62`).join(
    '',
  );
  const post = (x: number) => stack(at(groundShadow(46, 9), x, 0), cel(path`M${x - 9},0V${-h}h18V0z`, WOOD.dark));
  return stack(
    post(-w / 2 + 40),
    post(w / 2 - 40),
    cel(path`M${-w / 2},${-h - 56}H${w / 2}L${w / 2 + 26},${-h}H${-w / 2 - 26}z`, colour, {
      shift: [0, -9],
      inside: line(ribs, shade(colour, 0.24), 5),
    }),
  );
}

/** Sand, earth, coal or snow in a heap; origin at its foot. */
export function heap({ width: w = 240, colour = '#E9C98A' as string } = {}): Drawing {
  const h = w * 0.42;
  const grains = [-0.24, -0.06, 0.12, 0.28, 0.02]
    .map((x, i) => ellipse(w * x, -h * (0.2 + (i % 3) * 0.17), 5, 3.4))
    .join('');
  return stack(
    groundShadow(w * 1.06, 20),
    cel(
      path`M${-w / 2},0Q${-w * 0.36},${-h * 0.3} ${-w * 0.2},${-h * 0.7}Q0,${-h * 1.24} ${w * 0.17},${-h * 0.74}Q${w * 0.36},${-h * 0.2} ${w / 2},0z`,
      colour,
      {
        shift: [-9, -5],
        inside: fill(grains, shade(colour, 0.3)),
      },
    ),
  );
}

/** Concrete pipes in a pile, large enough to sit in; origin at its foot. */
export function pipes(size = 96, colour = '#B9BFD2'): Drawing {
  const one = (x: number, y: number) =>
    stack(cel(ellipse(x, y, size / 2), colour), cel(ellipse(x, y, size * 0.34), '#4A4468', { line: 4, shift: [3, 3] }));
  return stack(
    groundShadow(size * 2.2, 20),
    one(-size * 0.52, -size / 2),
    one(size * 0.52, -size / 2),
    one(0, -size * 1.36),
  );
}

/** A tap on a post over a stone basin; it drips. Origin at its foot. */
export function yardTap(): Drawing {
  return stack(
    groundShadow(130, 16),
    rod('M-34,-8V-112q0,-16 18,-16h22v16', '#9FB3CE', 8),
    cel(roundRect(-20, -150, 36, 12, 6), C.red, { line: 3.5 }),
    cel('M-52,-44H66L56,0H-42z', '#B9BFD2'),
    cel(ellipse(7, -44, 58, 10), light('#8FD3F2', 0.2)),
    fill('M6,-100q7,12 0,16q-7,-4 0,-16z', '#7FD4F7'),
  );
}
