/** What one sees under the open sky: clouds, towns, trees, bushes, hills. */
import {
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  mix,
  path,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../draw/index.ts';

/** A flat cloud about 130 wide; origin in its middle. */
export function cloud(colour = '#FFFFFF'): Drawing {
  return fill('M-60,20C-86,20 -86,-12 -58,-12C-54,-40 -14,-44 -4,-22C12,-38 44,-28 40,-6C66,-8 70,20 46,20z', colour);
}

/** A pale town from x 0 to `width`, standing on y 0. */
export function skyline(width: number, colour: string, seed = 0, tall = 1): Drawing {
  const houses: Drawing[] = [];
  for (let x = -20, i = seed; x < width; i++) {
    const w = 46 + ((i * 37) % 40);
    const h = (60 + ((i * 71) % 110)) * tall;
    let lights = '';
    for (let y = 10; y < h - 12; y += 20)
      for (let dx = 9; dx < w - 10; dx += 16) lights += roundRect(x + dx, y - h, 8, 11, 2);
    houses.push(
      fill(path`M${x},0v${-h}h${w}v${h}z`, i % 2 ? colour : light(colour, 0.14)),
      fill(lights, '#FFFFFF', { opacity: 0.45 }),
    );
    x += w;
  }
  return stack(houses);
}

/** A round tree; origin at its foot, 250 high at size 1. */
export function tree({ size = 1, colour = '#6CC95A' }: { size?: number; colour?: string } = {}): Drawing {
  const k = size;
  const crown = path`M0,${-250 * k}C${46 * k},${-256 * k} ${74 * k},${-214 * k} ${62 * k},${-184 * k}C${96 * k},${-160 * k} ${78 * k},${-104 * k} ${36 * k},${-108 * k}C${16 * k},${-84 * k} ${-22 * k},${-84 * k} ${-38 * k},${-106 * k}C${-80 * k},${-102 * k} ${-96 * k},${-156 * k} ${-62 * k},${-182 * k}C${-76 * k},${-216 * k} ${-44 * k},${-256 * k} 0,${-250 * k}z`;
  const leaf = (x: number, y: number, rx: number, ry: number) => ellipse(x * k, y * k, rx * k, ry * k);
  const shine = fill(leaf(-30, -200, 16, 9) + leaf(-52, -150, 10, 6) + leaf(10, -222, 9, 5), light(colour, 0.45), {
    opacity: 0.85,
  });
  const trunk = cel(
    path`M${-12 * k},0q${4 * k},${-46 * k} ${3 * k},${-100 * k}h${18 * k}q${-1 * k},${54 * k} ${3 * k},${100 * k}z`,
    WOOD.dark,
  );
  return stack(groundShadow(110 * k), trunk, cel(crown, colour, { shift: [-12 * k, -10 * k], inside: shine }));
}

/** A low bush; origin at its foot. */
export function bush({ width: w = 130, colour = '#58B85C' }: { width?: number; colour?: string } = {}): Drawing {
  const shape = path`M${-w * 0.46},0C${-w * 0.6},${-w * 0.2} ${-w * 0.42},${-w * 0.36} ${-w * 0.28},${-w * 0.3}C${-w * 0.2},${-w * 0.54} ${w * 0.1},${-w * 0.54} ${w * 0.16},${-w * 0.36}C${w * 0.36},${-w * 0.46} ${w * 0.6},${-w * 0.2} ${w * 0.46},0z`;
  const shine = fill(
    ellipse(-w * 0.2, -w * 0.28, w * 0.09, w * 0.05) + ellipse(w * 0.06, -w * 0.36, w * 0.06, w * 0.034),
    light(colour, 0.45),
    { opacity: 0.85 },
  );
  return stack(groundShadow(w * 1.02), cel(shape, colour, { shift: [-8, -7], inside: shine }));
}

/** A hill across the whole width, standing on `foot`; the outline is soft because hills are far. */
export function hill(points: [x: number, y: number][], foot: number, colour: string): Drawing {
  const [first = [0, 0], ...rest] = points;
  let shape = path`M${first[0]},${first[1]}`;
  let last = first;
  for (const next of rest) {
    const middle = (last[0] + next[0]) / 2;
    shape += path`C${middle},${last[1]} ${middle},${next[1]} ${next[0]},${next[1]}`;
    last = next;
  }
  return cel(path`${shape}V${foot}H${first[0]}z`, colour, {
    line: 3.5,
    ink: mix(colour, '#4A5A6E', 0.5),
    shade: shade(colour, 0.16),
    shift: [0, 8],
  });
}

/** Tufts of grass, spread by hand; origin at the foot. */
export function grass(colour = '#4FA84E'): Drawing {
  return stack(fill('M-16,0q2,-12 -4,-20q10,6 11,14q2,-14 9,-22q1,14 1,21q5,-8 13,-11q-5,8 -6,18z', colour));
}
