/** What fire, water, ice and light do to a thing. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  light,
  line,
  mix,
  onSurface,
  path,
  polygon,
  prop,
  silhouette,
  stack,
} from '../draw/index.ts';

/**
 * Builds effects by stacking layers behind, on and before a drawing, placed by fractions of its
 * bounding box so that they follow its size. The small pieces are drawn around an origin of their
 * own and then moved into place: wetting uses the drop and the puddle, burning uses the flame.
 * Layers meant for the thing itself go through `onSurface`. The order within each stack decides
 * what covers what, and nothing is kept between calls.
 */
const WATER = '#7FD4F7';

/** Soft light around a lamp, a fire or a moon: `glow(90, '#FFE08A')`. It shines on anything and on nothing; origin in its middle. In a night scene it goes in with `lit`. */
export function glow(radius: number, colour = '#FFC470'): Drawing {
  const rim = mix(colour, '#FF9A30', 0.25);
  // Opacity falls to 0 at the last stop, so the light fades out without a visible edge.
  const stops: [string, number][] = [
    [light(colour, 0.85), 0.95],
    [light(colour, 0.5), 0.82],
    [colour, 0.5],
    [rim, 0.2],
    [rim, 0.06],
    [rim, 0],
  ];
  // Each of the six stops has its offset in `at`; whoever adds or removes a stop must change both
  // lists.
  return fill(ellipse(0, 0, radius * 1.15), gradient(stops, { way: 'out', at: [0, 0.24, 0.48, 0.7, 0.86, 1] }));
}

/** A water drop, its point up; origin in its middle. */
export function drop(size: number, colour = WATER): Drawing {
  // The path runs from -r to r, so `size` is the full height; the width is 0.72 of it. Size 30
  // gives 30 by 21.6.
  const r = size / 2;
  // This local string hides the imported `path` tag inside the function.
  const path = `M0,${-r}C${r * 0.3},${-r * 0.4} ${r * 0.72},${-r * 0.1} ${r * 0.72},${r * 0.32}A${r * 0.72},${r * 0.68} 0 0 1 ${-r * 0.72},${r * 0.32}C${-r * 0.72},${-r * 0.1} ${-r * 0.3},${-r * 0.4} 0,${-r}z`;
  return stack(
    cel(path, colour, { line: 3.5 }),
    fill(ellipse(-r * 0.26, r * 0.28, r * 0.15, r * 0.2), '#FFFFFF', { opacity: 0.85 }),
  );
}

/** A puddle with one glint; origin in its middle. */
export function puddle(width: number, colour = WATER): Drawing {
  // Half the width. The left tip reaches -w, but the right bulge ends near 0.94w, because the
  // 1.05w points only pull the curve.
  const w = width / 2;
  const h = width * 0.11;
  const path = `M${-w},0C${-w},${-h} ${-w * 0.5},${-h * 0.8} ${-w * 0.3},${-h}C${0},${-h * 1.3} ${w * 0.4},${-h * 0.8} ${w * 0.6},${-h * 0.8}C${w * 1.05},${-h * 0.7} ${w * 1.05},${h * 0.5} ${w * 0.62},${h * 0.6}C${w * 0.3},${h * 1.2} ${-w * 0.2},${h * 0.7} ${-w * 0.4},${h}C${-w * 0.8},${h * 1.1} ${-w},${h * 0.7} ${-w},0z`;
  const glint = line(
    `M${Math.round(-w * 0.6)},${Math.round(-h * 0.25)}q${Math.round(w * 0.2)},${Math.round(-h * 0.35)} ${Math.round(w * 0.45)},${Math.round(-h * 0.3)}`,
    '#FFFFFF',
    4,
    { opacity: 0.8 },
  );
  return stack(cel(path, colour, { line: 3.5, shift: [0, -3] }), glint);
}

/** Dripping, in its own puddle. */
export function wet(thing: Drawing): Drawing {
  const { x, y, width, height } = thing;
  // A fifth of the shorter side, held between 14 and 30: a side of 100 gives 20, a side of 40
  // gives 14 instead of 8.
  const size = Math.max(14, Math.min(30, Math.min(width, height) * 0.2));
  const drops = [
    [0.08, 0.4, 1],
    [0.9, 0.56, 0.9],
    [0.3, 0.9, 0.8],
    [0.72, 0.16, 0.75],
  ] as const;
  // The wavy upper edge lies at 0.66 of the height, and the sides then run down a full height,
  // past the bottom of the box. Keeping the film to the thing is left to `onSurface`.
  const film = fill(
    `M${x},${y + height * 0.66}q${width * 0.25},-12 ${width * 0.5},0t${width * 0.5},0v${height}h${-width}z`,
    WATER,
    { opacity: 0.4 },
  );
  return stack(
    at(puddle(width * 1.25), x + width / 2, y + height - 6),
    onSurface(thing, film),
    drops.map(([px, py, scale]) => at(drop(size * scale), x + width * px, y + height * py)),
  );
}

/** One tongue of fire, standing on its origin. */
function flame(height: number): Drawing {
  const h = height;
  // `s` shrinks the tongue towards its foot, so the three colours nest there. At height 100 the
  // tips lie at -100, -64 and -33, the small lifts included.
  const path = (s: number) =>
    `M0,0C${-0.46 * h * s},0 ${-0.5 * h * s},${-0.4 * h * s} ${-0.24 * h * s},${-0.62 * h * s}C${-0.22 * h * s},${-0.48 * h * s} ${-0.12 * h * s},${-0.46 * h * s} ${-0.1 * h * s},${-0.52 * h * s}C${-0.1 * h * s},${-0.78 * h * s} ${0.02 * h * s},${-0.9 * h * s} ${0.1 * h * s},${-h * s}C${0.1 * h * s},${-0.74 * h * s} ${0.42 * h * s},${-0.56 * h * s} ${0.4 * h * s},${-0.26 * h * s}C${0.38 * h * s},${-0.06 * h * s} ${0.22 * h * s},0 0,0z`;
  return stack(
    cel(path(1), '#FF7A2E', { shade: '#E8433F' }),
    at(fill(path(0.62), C.yellow), 0, -2),
    at(fill(path(0.3), '#FFF6CF'), 0, -3),
  );
}

/** On fire: flames behind and before it, soot on its upper side. */
export function burning(thing: Drawing): Drawing {
  const { x, y, width, height } = thing;
  const tall = Math.max(46, Math.min(width, height) * 0.8);
  // Each row is the foot's place across and down the box, then the scale. On a 100 by 100 box
  // `tall` is 80, so the middle flame starts at 62, is 96 high and rises 34 above the top.
  const behind = [
    [0.16, 0.75, 0.9],
    [0.84, 0.75, 0.86],
    [0.5, 0.62, 1.2],
  ] as const;
  // These stand just below the bottom edge and are shorter, so on that same box they stay in the
  // lower half and leave the upper part in view.
  const before = [
    [0.06, 1.02, 0.55],
    [0.94, 1.02, 0.62],
    [0.42, 1.05, 0.5],
  ] as const;
  // A flame's tip leans right; flipping those right of the middle makes both sides lean inwards.
  const tongue = ([px, py, scale]: readonly [number, number, number]) =>
    at(flame(tall * scale), x + width * px, y + height * py, { flip: px > 0.5 });
  const soot = fill(
    `M${x},${y}h${width}v${height}h${-width}z`,
    gradient(
      [
        [INK, 0.62],
        [INK, 0],
      ],
      { end: 0.7 },
    ),
  );
  return stack(behind.map(tongue), onSurface(thing, soot), before.map(tongue));
}

/** Shut in a block of ice. */
export function frozen(thing: Drawing): Drawing {
  const { x, y, width, height } = thing;
  // Margin of ice, at least 10. A 100 by 100 thing gets 13 at the sides and top, but only 7.8
  // below.
  const m = Math.max(10, Math.min(width, height) * 0.13);
  const [l, t, r, b] = [x - m, y - m, x + width + m, y + height + m * 0.6];
  const c = m * 1.5;
  // Corners run clockwise from the top left; the uneven fractions of `c` and `m` keep the block
  // from looking regular.
  const block = polygon(
    [l + c, t],
    [r - c * 0.8, t + m * 0.2],
    [r, t + c],
    [r - m * 0.3, b - c * 0.7],
    [r - c, b],
    [l + c * 0.8, b],
    [l, b - c * 0.6],
    [l + m * 0.2, t + c],
  );
  const ice = '#BDEBFF';
  const glints = stack(
    line(
      `M${Math.round(l + m * 1.1)},${Math.round(b - c * 1.4)}V${Math.round(t + c * 1.2)}L${Math.round(l + c * 1.3)},${Math.round(t + m * 0.9)}`,
      '#FFFFFF',
      6,
      { opacity: 0.9 },
    ),
    line(
      `M${Math.round(r - m * 1.4)},${Math.round(t + c * 1.6)}l${Math.round(-m * 0.9)},${Math.round(m * 0.9)}`,
      '#FFFFFF',
      5,
      { opacity: 0.8 },
    ),
    line(
      `M${Math.round(r - m * 1.2)},${Math.round(t + c * 2.3)}l${Math.round(-m * 1.6)},${Math.round(m * 1.6)}`,
      '#FFFFFF',
      5,
      { opacity: 0.8 },
    ),
  );
  const cover = fill(block, ice, { opacity: 0.36 });
  // The same outline is used twice, solid behind the thing and as a thin veil over it, which puts
  // the thing inside. The glints come last so that the veil does not dull them.
  return stack(cel(block, ice, { shade: '#7CC4EC' }), thing, cover, glints);
}

/** Shining: a pale disc, rays and small stars behind it. */
export function glowing(thing: Drawing, colour: string = C.yellow): Drawing {
  const [cx, cy] = [thing.x + thing.width / 2, thing.y + thing.height / 2];
  // Half the diagonal, so the disc at 1.08 reaches past the corners of the box. For 30 by 40, r is
  // 25, the disc 27, and the rays 37.5 and 32 in turn.
  const r = Math.hypot(thing.width, thing.height) * 0.5;
  const rays = Array.from({ length: 12 }, (_, i) => {
    const [a, b] = [(i * Math.PI) / 6 - 0.1, (i * Math.PI) / 6 + 0.1];
    const far = r * (i % 2 ? 1.28 : 1.5);
    return polygon([0, 0], [Math.cos(a) * far, Math.sin(a) * far], [Math.cos(b) * far, Math.sin(b) * far]);
  }).join('');
  const halo = stack(
    fill(rays, colour, { opacity: 0.7 }),
    fill(ellipse(0, 0, r * 1.08), light(colour, 0.45), { opacity: 0.75 }),
    fill(ellipse(0, 0, r * 0.86), light(colour, 0.8), { opacity: 0.9 }),
  );
  const star = prop('sparkles', Math.max(26, r * 0.42), { line: 3.5 });
  return stack(
    at(halo, cx, cy),
    thing,
    at(star, cx + r * 0.78, cy - r * 0.66),
    at(star, cx - r * 0.86, cy + r * 0.6, { scale: 0.8 }),
  );
}

/** A thing in the dark: only its shape and two eyes, if it has any. */
export function inTheDark(thing: Drawing, eyes?: [x: number, y: number]): Drawing {
  const dark = silhouette(thing, '#2B2357');
  if (!eyes) return dark;
  // The pupils have the colour of the silhouette, so they look like holes in the light. `eyes`
  // gives the middle of the pair, in the thing's own coordinates.
  const eye = (x: number) => stack(fill(ellipse(x, 0, 9, 11), '#FFF3B0'), fill(ellipse(x, 1, 3.5, 7), '#2B2357'));
  return stack(dark, at(stack(eye(-13), eye(13)), eyes[0], eyes[1]));
}

/** Icicles below an edge that begins at the origin: `icicles(360)`, the longest of them so long. */
export function icicles(width: number, longest = 70): Drawing {
  // At least three. For 360 and 70 it is 360 / 39.2, rounded to 9, each 40 wide; dividing the
  // width again makes the row end exactly at `width`.
  const count = Math.max(3, Math.round(width / (longest * 0.56)));
  const wide = width / count;
  const one = (_: unknown, i: number) => {
    // The remainders run 3, 0, 2, 4, 1 and repeat, giving a fixed, uneven row: about 60, 32, 51,
    // 70, 41 for 70. Full length first comes at the fourth icicle, so a row of three stays
    // shorter.
    const long = longest * (0.45 + 0.55 * (((i * 7 + 3) % 5) / 4));
    // Relative steps down and back up, so each icicle starts where the last one ended on the edge.
    return path`l${wide / 2},${long}l${wide / 2},${-long}`;
  };
  return cel(`M0,0${Array.from({ length: count }, one).join('')}z`, '#FFFFFF', { line: 4, shade: '#CDEBFA' });
}

/** Paint that has hit something, and runs: `onSurface(person, at(paintSplash(C.red, 30), 0, -150))`. Size is its half width. */
export function paintSplash(colour: string, size = 40): Drawing {
  return stack(
    [-0.55, 0.05, 0.5].map((x, i) => line(path`M${x * size},0V${size * (i === 1 ? 1.9 : 1.35)}`, colour, size * 0.24)),
    fill(ellipse(0, 0, size, size * 0.8), colour),
    Array.from({ length: 9 }, (_, i) => {
      // Nine steps of 0.7 radians go round almost exactly once. For size 40 the distances repeat
      // as 40, 49.6 and 59.2.
      const reach = size * (1 + (i % 3) * 0.24);
      return fill(
        ellipse(Math.cos(i * 0.7) * reach, Math.sin(i * 0.7) * reach * 0.8, size * (i % 2 ? 0.16 : 0.26)),
        colour,
      );
    }),
    line(
      path`M${size * -0.5},${size * -0.3}Q${size * -0.3},${size * -0.55} 0,${size * -0.55}`,
      '#FFFFFF',
      size * 0.12,
      {
        opacity: 0.6,
      },
    ),
  );
}
