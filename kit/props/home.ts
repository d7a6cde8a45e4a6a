/** Things of bed, kitchen and yard that no icon shows. The origin is the middle; sizes are the longer side. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../draw/index.ts';

/**
 * Draws loose objects as layered vector shapes. A size is turned into path strings, largely as
 * fractions of it or of its half, and the coloured shapes go to `stack`, which paints them in the
 * order given, so a later part hides the joints of an earlier one. y grows downwards, so negative
 * values lie above the middle. Some strokes and small details keep a fixed width whatever the
 * size. Parts given as `inside` often reach past the outline and rely on `cel` to cut them to it.
 */
const STEEL = '#C9D3E2';

/** A pillow. */
export const pillow = (size = 110, colour = '#FFFFFF'): Drawing => {
  // Half the width and half the height: 55 and 33 for a size of 110. Only the corners reach these
  // values, because the control points between them lie nearer the middle; the upper edge sags
  // from -33 to -26.4 at its centre.
  const [w, h] = [size / 2, size * 0.3];
  return cel(
    path`M${-w},${-h}Q0,${-h * 0.6} ${w},${-h}Q${w * 0.84},0 ${w},${h}Q0,${h * 0.7} ${-w},${h}Q${-w * 0.84},0 ${-w},${-h}z`,
    colour,
    {
      inside: line(path`M${-w * 0.6},${h * 0.3}q${w * 0.2},${-h * 0.3} ${w * 0.4},${-h * 0.1}`, shade(colour, 0.3), 4),
    },
  );
};

/** A quilt, folded; `heap` throws it down. */
export function quilt(size = 140, { colour = '#F0808E', heap = false } = {}): Drawing {
  const w = size / 2;
  if (heap)
    return cel(
      path`M${-w},${w * 0.4}C${-w * 1.1},${-w * 0.1} ${-w * 0.6},${-w * 0.2} ${-w * 0.5},${-w * 0.16}C${-w * 0.4},${-w * 0.7} ${w * 0.1},${-w * 0.6} ${w * 0.2},${-w * 0.3}C${w * 0.6},${-w * 0.44} ${w * 1.06},0 ${w},${w * 0.4}z`,
      colour,
      {
        inside: line(
          path`M${-w * 0.5},${-w * 0.16}q${w * 0.2},${w * 0.2} ${w * 0.1},${w * 0.5}M${w * 0.2},${-w * 0.3}q${-w * 0.1},${w * 0.3} ${w * 0.2},${w * 0.6}`,
          shade(colour, 0.3),
          5,
        ),
      },
    );
  // `y` is the upper edge of a layer. Layers are 0.17 of the size high but only 0.16 apart, so
  // each overlaps the next by 1.4 units at a size of 140 and no gap opens. They are stacked from
  // the lowest up.
  const fold = (y: number, tone: string) => cel(roundRect(-w, y, size, size * 0.17, size * 0.08), tone);
  return stack(fold(size * 0.1, colour), fold(-size * 0.06, light(colour, 0.35)), fold(-size * 0.22, colour));
}

/** A ladle; 'spatula' and 'skimmer' have the same handle. */
export function ladle(size = 120, kind: 'ladle' | 'spatula' | 'skimmer' = 'ladle'): Drawing {
  const h = size / 2;
  // All three heads are built on each call and `kind` picks one, so a new kind needs an entry
  // here. Each head has its upper edge at or above `h * 0.4`, where the steel rod ends; otherwise
  // the rod would stop short of it.
  const heads = {
    ladle: cel(
      path`M${-h * 0.4},${h * 0.4}H${h * 0.4}Q${h * 0.36},${h} 0,${h}Q${-h * 0.36},${h} ${-h * 0.4},${h * 0.4}z`,
      STEEL,
    ),
    spatula: cel(path`M${-h * 0.2},${h * 0.34}H${h * 0.2}L${h * 0.34},${h}H${-h * 0.34}z`, STEEL),
    skimmer: cel(ellipse(0, h * 0.66, h * 0.38, h * 0.34), STEEL, {
      inside: fill(
        [-0.16, 0, 0.16].flatMap((x) => [0.54, 0.7, 0.86].map((y) => ellipse(x * h, y * h, 3.4))).join(''),
        shade(STEEL, 0.5),
      ),
    }),
  };
  // The head comes last to cover the end of the rod. The dark grip takes over at `-h * 0.5`,
  // exactly where the thin steel part starts.
  return stack(
    rod(path`M0,${-h * 0.5}V${h * 0.4}`, STEEL, 7),
    rod(path`M0,${-h}V${-h * 0.5}`, '#5A4658', 12),
    heads[kind],
  );
}

/** The lid of a pot. */
export const potLid = (size = 110, colour = STEEL): Drawing =>
  stack(
    cel(ellipse(0, -size * 0.24, 11, 9), '#5A4658'),
    cel(
      path`M${-size / 2},${size * 0.12}C${-size * 0.44},${-size * 0.24} ${size * 0.44},${-size * 0.24} ${size / 2},${size * 0.12}z`,
      colour,
    ),
  );

/** Steamed buns: one, or a tower of them. */
export const buns = (count = 1, size = 56): Drawing => {
  const one = cel(
    path`M${-size / 2},${size * 0.26}C${-size * 0.56},${-size * 0.3} ${-size * 0.2},${-size * 0.4} 0,${-size * 0.4}C${size * 0.2},${-size * 0.4} ${size * 0.56},${-size * 0.3} ${size / 2},${size * 0.26}Q0,${size * 0.38} ${-size / 2},${size * 0.26}z`,
    '#FFFBF0',
    {
      inside: line(
        path`M0,${-size * 0.36}q-3,10 -12,14M0,${-size * 0.36}q3,10 12,14M0,${-size * 0.36}v14`,
        '#DCCBB8',
        3.5,
      ),
    },
  );
  const rows: Drawing[] = [];
  let left = count;
  // The first row is the smallest n for which n + (n - 1) + ... + 1 holds `count`. Four buns give
  // (√33 - 1) / 2 = 2.37, so n is 3 and the rows are 3 and 1; six give 3, 2 and 1. A count of 0
  // skips the loop and leaves an empty stack.
  for (let row = Math.ceil((Math.sqrt(8 * count + 1) - 1) / 2), y = 0; left > 0; row--, y++) {
    // The last row takes only what is left. The minimum of 1 makes `left` shrink on every pass, so
    // the loop must end.
    const here = Math.min(Math.max(row, 1), left);
    // Centres each row on x = 0: three buns stand at -1, 0 and 1 times 0.96 of the size. Rows rise
    // by 0.54 of it, less than the height of a bun, and are added from the bottom up so that the
    // upper ones overlap the lower.
    for (let i = 0; i < here; i++) rows.push(at(one, (i - (here - 1) / 2) * size * 0.96, -y * size * 0.54));
    left -= here;
  }
  return stack(rows);
};

/** A block of tofu. */
export const tofu = (size = 80): Drawing =>
  stack(
    cel(
      path`M${-size / 2},${-size * 0.16}L${-size * 0.3},${-size * 0.36}H${size / 2}L${size * 0.34},${-size * 0.16}z`,
      '#FFFFFF',
    ),
    cel(
      path`M${size * 0.34},${-size * 0.16}L${size / 2},${-size * 0.36}V${size * 0.14}L${size * 0.34},${size * 0.36}z`,
      '#EDE3D2',
      { line: 4 },
    ),
    cel(path`M${-size / 2},${-size * 0.16}H${size * 0.34}V${size * 0.36}H${-size / 2}z`, '#FFFBF0'),
  );

/** A spring onion; a whole bunch with a count. */
export const springOnion = (size = 130, count = 1): Drawing =>
  stack(
    Array.from({ length: count }, (_, i) => {
      const h = size / 2;
      const leaf = path`M0,${h * 0.1}L${-h * 0.2},${-h}M0,${h * 0.1}L${h * 0.24},${-h * 0.9}M0,${h * 0.1}L2,${-h * 0.8}`;
      // Offsets are counted from the middle of the bunch: a count of 3 gives shifts of -16, 0 and
      // 16 with turns of -7, 0 and 7, which fans it out, while a single one stays upright. The 16
      // does not grow with the size.
      return at(
        stack(
          rod(leaf, '#58B04A', 10),
          rod(path`M0,${h * 0.1}V${h * 0.8}`, '#F6FBE4', 12),
          line(path`M-4,${h * 0.92}l-5,10M0,${h * 0.92}v12M4,${h * 0.92}l5,10`, INK, 3.5),
        ),
        (i - (count - 1) / 2) * 16,
        0,
        { turn: (i - (count - 1) / 2) * 7 },
      );
    }),
  );

/** A thermos flask, a cup with a lid, or the barrel of a canteen. */
export function thermos(
  size = 120,
  { colour = C.red as string, kind = 'flask' as 'flask' | 'cup' | 'barrel' } = {},
): Drawing {
  const h = size / 2;
  // Half the width of the body. At a size of 120, `h` is 60 and the bodies are 43.2, 40.8 and 84
  // wide.
  const w = { flask: 0.36, cup: 0.34, barrel: 0.7 }[kind] * h;
  const lid = cel(roundRect(-w * 0.7, -h, w * 1.4, h * 0.34, 8), kind === 'flask' ? STEEL : light(colour, 0.3));
  const grip = path`M${w},${-h * 0.4}q${h * 0.34},${h * 0.3} 0,${h * 0.8}`;
  // Handle and lid come before the body, which hides the handle's ends and the lower 0.02 of `h`
  // of the lid. The body runs from `-h * 0.68` down to `h`, so with the lid on top the whole is
  // exactly `size` high.
  return stack(
    kind !== 'cup' && rod(grip, shade(colour, 0.3), 8),
    lid,
    cel(roundRect(-w, -h * 0.68, w * 2, h * 1.68, w * 0.36), colour, {
      inside: stack(
        fill(path`M${-w},${-h * 0.2}h${w * 2}v${h * 0.14}h${-w * 2}z`, '#FFF6E3'),
        line(path`M${-w * 0.5},${h * 0.1}v${h * 0.6}`, light(colour, 0.5), 6),
      ),
    }),
    kind === 'barrel' && cel(roundRect(-7, h * 0.56, 14, 20, 4), STEEL, { line: 3.5 }),
  );
}

/** A basin of enamel or copper; `water` fills it. */
export const basin = (size = 150, { colour = '#FFFFFF', rim = '#3F6FC8', water = false } = {}): Drawing => {
  const w = size / 2;
  // The rim covers the straight upper edge of the body, and the smaller ellipse on it leaves a
  // ring 9 wide at the sides. `water` only changes the colour of that inner ellipse. The size must
  // stay above 18, or its radius `w - 9` is no longer positive.
  return stack(
    cel(
      path`M${-w},${-size * 0.14}H${w}Q${w * 0.9},${size * 0.22} ${w * 0.56},${size * 0.24}H${-w * 0.56}Q${-w * 0.9},${size * 0.22} ${-w},${-size * 0.14}z`,
      colour,
      {
        inside: fill(ellipse(0, size * 0.08, 13) + ellipse(-15, size * 0.1, 8) + ellipse(15, size * 0.1, 8), C.red, {
          opacity: 0.75,
        }),
      },
    ),
    cel(ellipse(0, -size * 0.14, w, size * 0.09), rim, { shift: [0, 0] }),
    fill(ellipse(0, -size * 0.135, w - 9, size * 0.06), water ? '#8FD8F5' : shade(colour, 0.3)),
  );
};

/** A crock with its lid, for pickles or wine. */
export const crock = (size = 110, colour = '#8A5A3C'): Drawing => {
  const h = size / 2;
  return stack(
    cel(
      path`M${-h * 0.44},${-h * 0.66}C${-h * 1.1},${-h * 0.4} ${-h},${h * 0.6} ${-h * 0.56},${h}H${h * 0.56}C${h},${h * 0.6} ${h * 1.1},${-h * 0.4} ${h * 0.44},${-h * 0.66}z`,
      colour,
      {
        inside: stack(
          line(path`M${-h},${-h * 0.2}Q0,${h * 0.04} ${h},${-h * 0.2}`, light(colour, 0.3), 5),
          line(path`M${-h * 0.6},${h * 0.1}q-4,${h * 0.3} 6,${h * 0.5}`, light(colour, 0.5), 7),
        ),
      },
    ),
    cel(roundRect(-h * 0.56, -h * 0.8, h * 1.12, h * 0.24, 8), shade(colour, 0.25)),
    cel(ellipse(0, -h * 0.88, 12, 9), shade(colour, 0.25)),
  );
};

/** A pair of wellingtons. */
export const wellingtons = (size = 90, colour: string = C.yellow): Drawing => {
  const h = size / 2;
  const one = cel(
    path`M${-h * 0.3},${-h}H${h * 0.2}V${h * 0.4}Q${h * 0.7},${h * 0.4} ${h * 0.72},${h * 0.9}H${-h * 0.34}z`,
    colour,
    {
      inside: stack(
        fill(path`M${-h},${-h}h${h * 2}v${h * 0.2}h${-h * 2}z`, light(colour, 0.5)),
        fill(path`M${-h},${h * 0.76}h${h * 2}v${h * 0.2}h${-h * 2}z`, shade(colour, 0.35)),
      ),
    },
  );
  // Both boots are the same drawing and point the same way. The second stands 8 lower and is
  // painted over the first, so it seems nearer.
  return stack(at(one, -h * 0.5, -4), at(one, h * 0.34, 4));
};

/** A rope or string from one point to another; `slack` lets it hang by so much. */
export const rope = (
  from: readonly [number, number],
  to: readonly [number, number],
  { slack = 0, colour = '#D9A866', width = 7 } = {},
): Drawing => {
  // A quadratic curve passes only halfway towards its control point, hence twice the slack: from
  // 0,0 to 100,0 with a slack of 20 the control point is 50,40 and the rope hangs to y = 20.
  const way = path`M${from[0]},${from[1]}Q${(from[0] + to[0]) / 2},${(from[1] + to[1]) / 2 + 2 * slack} ${to[0]},${to[1]}`;
  // Three strokes on one path: the widest leaves 4.5 of ink showing on either side, and the dashes
  // on top suggest the twist.
  return stack(
    line(way, INK, width + 9),
    line(way, colour, width),
    line(way, shade(colour, 0.35), width * 0.5, { dash: '4 12' }),
  );
};

/** A goldfish bowl, or an aquarium with a width above 150; what swims in it is given. */
export function aquarium(size = 110, swimmers: readonly Drawing[] = []): Drawing {
  const isTank = size > 150;
  // Half the height. A tank of 200 is 128 high, while a bowl is as high as its size; exactly 150
  // is still a bowl.
  const h = isTank ? size * 0.32 : size / 2;
  const w = size / 2;
  const glass = isTank
    ? roundRect(-w, -h, size, h * 2, 8)
    : path`M${-w * 0.6},${-h * 0.84}C${-w * 1.24},${-h * 0.3} ${-w * 1.06},${h} ${-w * 0.4},${h}H${w * 0.4}C${w * 1.06},${h} ${w * 1.24},${-h * 0.3} ${w * 0.6},${-h * 0.84}z`;
  // Water and sand are drawn wider than the glass and depend on being cut to it. Swimmers are
  // spread around the middle by 0.3 of the size, every second one lower; with up to four, their
  // origins stay within half the size on either side. The highlight comes last, over water and
  // fish.
  return stack(
    cel(glass, '#DDF4FB', {
      inside: stack(
        fill(path`M${-size},${-h * 0.46}h${size * 2}v${h * 2}h${-size * 2}z`, '#8FD8F0'),
        fill(path`M${-size},${h * 0.76}q${size / 2},-14 ${size},0t${size},0v60h${-size * 2}z`, '#F2D9A0'),
        line(path`M${w * 0.5},${h * 0.8}q-8,-14 0,-26t0,-22`, '#4FB36A', 7),
        swimmers.map((fish, i) => at(fish, (i - (swimmers.length - 1) / 2) * size * 0.3, i % 2 ? h * 0.34 : 0)),
      ),
    }),
    line(path`M${-w * 0.66},${-h * 0.2}q-8,${h * 0.3} 4,${h * 0.6}`, '#FFFFFF', 6, { opacity: 0.85 }),
  );
}

/** A stone or wooden gavel with its block. */
export const gavel = (size = 100): Drawing =>
  stack(
    cel(roundRect(-size * 0.1, size * 0.28, size * 0.6, size * 0.16, 6), WOOD.dark),
    at(
      stack(
        rod(path`M0,0V${size * 0.62}`, WOOD.rail, 10),
        cel(roundRect(-size * 0.26, -size * 0.16, size * 0.52, size * 0.28, 8), WOOD.dark),
      ),
      size * 0.1,
      -size * 0.06,
      { turn: 62 },
    ),
  );

/** A whistle on its string. */
export const whistle = (size = 60, colour: string = C.orange): Drawing =>
  stack(
    line(path`M${-size * 0.1},${-size * 0.3}q${-size * 0.3},${-size * 0.5} ${size * 0.2},${-size * 0.5}`, INK, 5),
    cel(
      path`M${-size * 0.1},${-size * 0.3}H${size / 2}V${-size * 0.04}H${size * 0.22}A${size * 0.3},${size * 0.3} 0 1 1 ${-size * 0.1},${-size * 0.3}z`,
      colour,
    ),
    fill(ellipse(-size * 0.1, 0, size * 0.1), shade(colour, 0.6)),
  );

/** An electric fan on its foot. */
export const electricFan = (size = 150, colour: string = C.teal): Drawing => {
  const r = size * 0.3;
  // A blade is drawn with its root at 0,0, so each turn goes around the hub once it is placed
  // there.
  const blades = [0, 120, 240].map((turn) =>
    at(
      cel(path`M0,0C${r * 0.1},${-r * 0.5} ${r * 0.7},${-r * 0.9} ${r * 0.66},${-r * 0.3}Q${r * 0.4},0 0,0z`, colour, {
        line: 3,
      }),
      0,
      -size * 0.2,
      { turn },
    ),
  );
  // The wires must follow the blades to look like a guard in front of them, and the yellow hub
  // hides where blades and wires meet. Guard and foot together span exactly `size`: -75 to 75 for
  // 150.
  return stack(
    rod(path`M0,0V${size * 0.42}`, '#D5DCEE', 10),
    cel(roundRect(-size * 0.24, size * 0.4, size * 0.48, size * 0.1, 8), colour),
    cel(ellipse(0, -size * 0.2, r), '#EFF5FC'),
    blades,
    line(
      ellipse(0, -size * 0.2, r * 0.66) + path`M${-r},${-size * 0.2}h${2 * r}M0,${-size * 0.2 - r}v${2 * r}`,
      '#8E9BB8',
      3,
    ),
    cel(ellipse(0, -size * 0.2, r * 0.2), C.yellow, { line: 3 }),
  );
};
