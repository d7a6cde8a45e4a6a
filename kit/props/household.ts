/** Household things that no icon shows, most of them feared by husbands. The origin is the middle; sizes are the longer side. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  light,
  line,
  path,
  polygon,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../draw/index.ts';

/**
 * Builds household objects from paths, in two ways of scaling. Some take fractions of a width and
 * height, others write their numbers for the default size and multiply them by `s`, which is 1
 * there. In both, `stack` paints from back to front, so its order decides what covers what. Stroke
 * widths are largely fixed and do not follow the size.
 */
const STEEL = '#C9D3E2';

/** A washboard: one kneels on it. */
export function washboard(size = 100): Drawing {
  const [w, h] = [size * 0.56, size];
  // Eight ribs, a thirteenth of the height apart. At a size of 100 they run from y = -20 to 33.8,
  // inside the lighter panel, which spans -27 to 37; more ribs or a wider step would leave it.
  const ribs = Array.from({ length: 8 }, (_, i) => path`M${-w * 0.32},${-h * 0.2 + (i * h) / 13}h${w * 0.64}`).join('');
  // The lower edge leaves two feet of 0.22 of the width around a gap of 0.56, which add up to the
  // full width. Ribs never get thinner than 3, which takes effect below a size of about 86.
  return stack(
    cel(
      path`M${-w / 2},${-h / 2 + 8}q0,-8 8,-8h${w - 16}q8,0 8,8V${h / 2}h${-w * 0.22}v${-h * 0.08}h${-w * 0.56}v${h * 0.08}h${-w * 0.22}z`,
      WOOD.rail,
    ),
    cel(roundRect(-w * 0.36, -h * 0.27, w * 0.72, h * 0.64, 4), light(WOOD.rail, 0.4), { line: 3 }),
    line(ribs, shade(WOOD.rail, 0.3), Math.max(3, size * 0.035)),
    fill(ellipse(0, -h * 0.385, w * 0.13, h * 0.035), shade(WOOD.rail, 0.5)),
  );
}

/** A durian: worse to kneel on than a washboard. */
export function durian(size = 90): Drawing {
  const r = size * 0.42;
  // A point every 10 degrees, even ones at 1.17 of the radius and odd ones at the radius itself,
  // gives 18 spikes. The count must stay even, or two tips would meet where the outline closes.
  // The outline is squeezed to 0.94 in width and moved down by 0.12 of the radius.
  const points = Array.from({ length: 36 }, (_, i) => {
    const a = (i * Math.PI) / 18;
    const reach = i % 2 ? r : r * 1.17;
    return [Math.cos(a) * reach * 0.94, Math.sin(a) * reach + r * 0.12] as [number, number];
  });
  const spikes = [
    [-0.4, -0.3],
    [0.1, -0.42],
    [0.5, -0.1],
    [-0.1, 0.04],
    [-0.55, 0.2],
    [0.28, 0.4],
    [-0.2, 0.52],
  ]
    .map(([x = 0, y = 0]) => path`M${x * r - 7},${y * r + 10}l7,-11l7,11`)
    .join('');
  // The stalk starts inside the outline and is painted first, so the fruit hides its foot.
  return stack(
    rod(path`M0,${-r}q2,${-r * 0.24} ${r * 0.16},${-r * 0.34}`, '#8A6A3A', 7),
    cel(polygon(...points), '#A9B84A', { shade: '#7E8E3C', inside: line(spikes, '#6E7E34', 4) }),
  );
}

/** A rolling pin. */
export function rollingPin(size = 110, turn = -32): Drawing {
  const s = size / 110;
  // `x` is the left end at the default size. The grips cover -55 to -31 and 31 to 55, and the
  // barrel, from -35 to 35, is painted over their inner 4 units.
  const grip = (x: number) => cel(roundRect(x * s, -6 * s, 24 * s, 12 * s, 6 * s), shade(WOOD.rail, 0.2));
  return at(
    stack(grip(-55), grip(31), cel(roundRect(-35 * s, -13 * s, 70 * s, 26 * s, 9 * s), light(WOOD.rail, 0.25))),
    0,
    0,
    { turn },
  );
}

/** A feather duster: the other end is the dangerous one. */
export function featherDuster(size = 130, turn = 24): Drawing {
  const s = size / 130;
  /** One ring of feathers, their tips away from the handle. */
  const ring = (top: number, half: number, length: number, colour: string) => {
    // One zigzag moves right by half of `half`, so four of them cross from `-half` to `half` and
    // end at the height where they began. For 25 that is 4 × 12.5 = 50. The 4 in `repeat` and the
    // divisors must change together.
    const tip = `l${(half * s) / 4},${length * 0.3 * s}l${(half * s) / 4},${-length * 0.3 * s}`;
    return cel(
      path`M${-7 * s},${top * s}Q${-half * s},${(top + 6) * s} ${-half * s},${(top + length * 0.7) * s}${tip.repeat(4)}Q${half * s},${(top + 6) * s} ${7 * s},${top * s}z`,
      colour,
      { line: 4 },
    );
  };
  // Rings go from the lowest to the highest, so each one's tips lie over the top of the ring
  // below. The handle is first and ends under the feathers.
  return at(
    stack(
      rod(path`M0,${-65 * s}V${6 * s}`, WOOD.rail, 6),
      ring(20, 25, 44, '#8E3B2C'),
      ring(4, 32, 38, '#B5523B'),
      ring(-12, 26, 32, '#E08A45'),
    ),
    0,
    0,
    { turn },
  );
}

/** A slipper from the side, ready to fly. */
export function slipper(size = 80, colour: string = C.pink): Drawing {
  const s = size / 80;
  return stack(
    cel(
      path`M${-40 * s},${4 * s}q0,${-10 * s} ${12 * s},${-8 * s}h${52 * s}q${16 * s},${2 * s} ${16 * s},${14 * s}q0,${8 * s} ${-10 * s},${8 * s}h${-58 * s}q${-12 * s},0 ${-12 * s},${-14 * s}z`,
      light(colour, 0.5),
    ),
    cel(
      path`M${-6 * s},${-2 * s}q${6 * s},${-24 * s} ${26 * s},${-20 * s}q${18 * s},${4 * s} ${20 * s},${26 * s}q${-22 * s},${8 * s} ${-46 * s},${-6 * s}z`,
      colour,
    ),
    fill(ellipse(19 * s, -9 * s, 5 * s), '#FFFFFF'),
  );
}

/** Handcuffs. */
export function handcuffs(size = 96): Drawing {
  const s = size / 96;
  const rings = ellipse(-27 * s, 8 * s, 17 * s) + ellipse(27 * s, 8 * s, 17 * s);
  const chain = path`M${-14 * s},${-6 * s}Q0,${-22 * s} ${14 * s},${-6 * s}`;
  // The rings hide the ends of the chain, and the lock plates then cover the top of each ring.
  return stack(
    rod(chain, STEEL, 6),
    rod(rings, STEEL),
    [-27, 27].map((x) => cel(roundRect((x - 9) * s, -16 * s, 18 * s, 13 * s, 4), shade(STEEL, 0.2), { line: 3.5 })),
  );
}

/** A bird cage; whoever sits in it stands on its floor. */
export function cage(size = 130, prisoner?: Drawing): Drawing {
  const [w, h] = [size * 0.74, size];
  const dome = path`M${-w / 2},${h * 0.42}V${-h * 0.12}C${-w / 2},${-h * 0.5} ${w / 2},${-h * 0.5} ${w / 2},${-h * 0.12}V${h * 0.42}z`;
  // The bars start at the floor and meet at `-h * 0.41`, just about where the dome's curve peaks.
  const bars = [-0.25, 0, 0.25]
    .map((t) => path`M${w * t},${h * 0.42}V${-h * 0.1}Q${w * t},${-h * 0.34} 0,${-h * 0.41}`)
    .join('');
  const gold = '#FFCB3D';
  // The prisoner goes between the pale back and the bars. Its own box is used to centre it and set
  // its lower edge at `h * 0.42`, wherever its origin is, but it is not scaled to fit. The floor
  // starts slightly higher and is painted last, over its feet.
  return stack(
    fill(dome, '#FFF6E3', { opacity: 0.55 }),
    prisoner && at(prisoner, -prisoner.x - prisoner.width / 2, h * 0.42 - prisoner.y - prisoner.height),
    rod(dome + bars, gold, 4.5, { line: 3.75 }),
    rod(ellipse(0, -h * 0.46, 8), gold, 4.5, { line: 3.75 }),
    cel(roundRect(-w * 0.56, h * 0.4, w * 1.12, h * 0.1, 6), gold),
  );
}

/** A wig, or somebody's last hair. */
export function wig(size = 90, colour = '#7A4632'): Drawing {
  const s = size / 90;
  const shape = path`M${-42 * s},${34 * s}C${-56 * s},${-20 * s} ${-30 * s},${-40 * s} 0,${-40 * s}C${30 * s},${-40 * s} ${56 * s},${-20 * s} ${42 * s},${34 * s}C${30 * s},${40 * s} ${24 * s},${20 * s} ${26 * s},${2 * s}C${10 * s},${2 * s} ${-6 * s},${-6 * s} ${-12 * s},${-14 * s}C${-16 * s},${-2 * s} ${-26 * s},${2 * s} ${-28 * s},${4 * s}C${-24 * s},${24 * s} ${-32 * s},${42 * s} ${-42 * s},${34 * s}z`;
  return stack(
    cel(shape, colour),
    line(path`M${-26 * s},${-22 * s}q${12 * s},${-12 * s} ${28 * s},${-10 * s}`, light(colour, 0.4), 6),
  );
}

/** A porcelain vase, white and blue; origin in its middle. */
export function vase(size = 120, colour = '#3F6FC8'): Drawing {
  const [w, h] = [size * 0.3, size / 2];
  const belly = path`M${-w * 0.5},${-h}H${w * 0.5}L${w * 0.36},${-h * 0.66}C${w * 0.5},${-h * 0.5} ${w},${-h * 0.36} ${w},${h * 0.06}C${w},${h * 0.5} ${w * 0.56},${h * 0.7} ${w * 0.56},${h}H${-w * 0.56}C${-w * 0.56},${h * 0.7} ${-w},${h * 0.5} ${-w},${h * 0.06}C${-w},${-h * 0.36} ${-w * 0.5},${-h * 0.5} ${-w * 0.36},${-h * 0.66}z`;
  const bands = path`M${-w},${-h * 0.3}H${w}M${-w},${h * 0.5}H${w}`;
  // Six petals at 60 degrees. Their centres are 0.34 of `w` from the middle and so also from each
  // other, twice a petal's radius, which makes neighbours just touch.
  const petals = Array.from({ length: 6 }, (_, i) => {
    const a = (i * Math.PI) / 3;
    return ellipse(Math.cos(a) * w * 0.34, h * 0.1 + Math.sin(a) * w * 0.34, w * 0.17);
  }).join('');
  // Bands and foot are drawn to the widest part of the vase, beyond its outline at their heights,
  // so they belong in `inside`, not on top.
  const painted = stack(
    line(bands, colour, 5),
    fill(petals, colour),
    fill(ellipse(0, h * 0.1, w * 0.14), colour),
    fill(path`M${-w},${h * 0.8}h${w * 2}v${h * 0.3}h${-w * 2}z`, colour),
  );
  return stack(
    cel(belly, '#FDFBFF', { inside: painted }),
    cel(roundRect(-w * 0.62, -h - 3, w * 1.24, size * 0.07, 4), '#FDFBFF', { line: 4 }),
  );
}
