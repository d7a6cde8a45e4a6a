/** What one sees under the open sky: clouds, towns, trees, bushes, hills. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  mix,
  NOTHING,
  path,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../draw/index.ts';
import { setting, snowLies } from './setting.ts';
import { skyNow } from './time.ts';
import { underSnow } from './weather.ts';

/** A flat cloud about 130 wide; origin in its middle. */
export function cloud(colour = '#FFFFFF'): Drawing {
  return fill('M-60,20C-86,20 -86,-12 -58,-12C-54,-40 -14,-44 -4,-22C12,-38 44,-28 40,-6C66,-8 70,20 46,20z', colour);
}

/** What stands in the sky from (0, 0) to (width, height): sun, clouds, or moon and stars, as hour and weather want it. */
export function heavens(width: number, height: number, size = 1): Drawing {
  const { time, weather } = setting();
  // Positions are shares of the area while the radius is in drawing units times `size`, so a disc
  // stays round however wide the area is.
  const spot = (x: number, y: number, r: number) => ellipse(x * width, y * height, r * size);
  // Snow that has already fallen counts as clear, so the hour then picks between moon and sun as
  // on a fine day.
  const clear = weather === 'clear' || weather === 'snowed';
  if (weather === 'sea') return NOTHING;
  // This branch returns before the hour is looked at, so neither moon, stars nor sun show through;
  // the hour enters only through `skyNow().high` in the grey.
  if (!clear) {
    const grey = mix(skyNow().high, weather === 'rain' ? '#5D6A8E' : '#FFFFFF', 0.4);
    // Odd clouds hang lower, at 0.17 of the height instead of 0.1, which keeps the bank from
    // forming a straight row.
    const bank = [0.04, 0.26, 0.5, 0.73, 0.95].map((x, i) =>
      at(cloud(grey), x * width, (0.1 + 0.07 * (i % 2)) * height, { scale: 1.9 * size, opacity: 0.75 }),
    );
    return stack(bank, at(cloud(light(grey, 0.25)), 0.62 * width, 0.36 * height, { scale: size, opacity: 0.6 }));
  }
  if (time === 'night' || time === 'dark') {
    const stars = [
      [0.09, 0.12],
      [0.23, 0.25],
      [0.35, 0.08],
      [0.52, 0.21],
      [0.69, 0.1],
      [0.93, 0.27],
      [0.61, 0.37],
      [0.15, 0.44],
    ];
    const [x, y] = [0.79 * width, 0.2 * height];
    // The two spots on the disc use `s` for both offset and radius, so they keep their place on it
    // at any size.
    const [r, s] = [46 * size, size];
    return stack(
      fill(stars.map(([sx = 0, sy = 0]) => spot(sx, sy, 4)).join(''), '#FFFFFF'),
      fill(ellipse(x, y, r), '#FFF1B8'),
      fill(ellipse(x - 14 * s, y - 8 * s, 9 * s) + ellipse(x + 16 * s, y + 14 * s, 6 * s), '#EBD591'),
    );
  }
  // Only dawn and evening have a sun disc and its halo; any other hour that gets here shows just
  // the three clouds.
  const low = time === 'dawn' || time === 'evening';
  const tint = time === 'dawn' ? '#FFE6E6' : time === 'evening' ? '#FFE3C4' : '#FFFFFF';
  const sun = time === 'dawn' ? [0.2, 0.72] : [0.76, 0.66];
  return stack(
    low && fill(spot(sun[0] ?? 0, sun[1] ?? 0, 110), '#FFF3C4', { opacity: 0.35 }),
    low && fill(spot(sun[0] ?? 0, sun[1] ?? 0, 66), time === 'dawn' ? '#FFF6D6' : '#FFF0B0'),
    at(cloud(tint), 0.16 * width, 0.22 * height, { scale: 1.35 * size }),
    at(cloud(tint), 0.52 * width, 0.13 * height, { scale: 0.9 * size, opacity: 0.85 }),
    at(cloud(tint), 0.78 * width, 0.34 * height, { scale: 0.8 * size, opacity: 0.7 }),
  );
}

/** A pale town from x 0 to `width`, standing on y 0. */
export function skyline(width: number, colour: string, seed = 0, tall = 1): Drawing {
  const houses: Drawing[] = [];
  // The header moves only `i`; `x` advances by each house's width at the end of the body. The test
  // looks at the left edge, so the last house may reach past `width`.
  for (let x = -20, i = seed; x < width; i++) {
    // Sizes come from `i` alone, so the same seed gives the same town. With seed 0 the first house
    // is 46 wide and 60 high, the second 83 and 131, before `tall`.
    const w = 46 + ((i * 37) % 40);
    const h = (60 + ((i * 71) % 110)) * tall;
    let lights = '';
    // `y` counts down from the roof. A house 46 by 60 gets rows at 10 and 30 and columns at 9 and
    // 25, four windows; one 22 high or less gets none.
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
  // The trunk reaches up to 100 and the crown's lower edge sags to about 90 in the middle, so the
  // crown must come later to hide the trunk's top.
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
  // An empty list falls back to the point 0,0 and gives a shape without area.
  const [first = [0, 0], ...rest] = points;
  let shape = path`M${first[0]},${first[1]}`;
  let last = first;
  for (const next of rest) {
    // Both control points sit halfway across, each at the height of its own end, so the outline is
    // level at every point and joins without a kink. From 0,-40 to 200,-100 they are 100,-40 and
    // 100,-100.
    const middle = (last[0] + next[0]) / 2;
    shape += path`C${middle},${last[1]} ${middle},${next[1]} ${next[0]},${next[1]}`;
    last = next;
  }
  // Snow is applied first because outline and shadow are both derived from `face` and must change
  // with it.
  const face = underSnow(colour, 0.78);
  return cel(path`${shape}V${foot}H${first[0]}z`, face, {
    line: 3.5,
    ink: mix(face, '#4A5A6E', 0.5),
    shade: shade(face, 0.16),
    shift: [0, 8],
  });
}

/** Tufts of grass, spread by hand; origin at the foot. */
export function grass(colour = '#4FA84E'): Drawing {
  if (snowLies()) return NOTHING;
  return stack(fill('M-16,0q2,-12 -4,-20q10,6 11,14q2,-14 9,-22q1,14 1,21q5,-8 13,-11q-5,8 -6,18z', colour));
}
