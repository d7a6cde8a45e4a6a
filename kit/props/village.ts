/** Instruments of a village band, and small things of everybody's day. The origin is the middle; sizes are the longer side. */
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
  words,
} from '../draw/index.ts';

/**
 * The one metal colour behind the gong, the cymbals and the suona's bell. The gong's ring and
 * middle and the knobs of the cymbals are shaded or lightened from it, so a change here carries
 * through to them without touching their code.
 */
const BRASS = '#F2B93C';

/** A gong with its mallet. */
export const gong = (size = 110): Drawing =>
  stack(
    line(path`M${-size * 0.2},${-size * 0.4}Q0,${-size * 0.7} ${size * 0.2},${-size * 0.4}`, C.red, 6),
    cel(ellipse(0, 0, size * 0.44), BRASS, {
      inside: stack(
        line(ellipse(0, 0, size * 0.32), shade(BRASS, 0.3), 4),
        fill(ellipse(0, 0, size * 0.13), light(BRASS, 0.5)),
      ),
    }),
    at(stack(rod(path`M0,0V${size * 0.46}`, WOOD.rail, 7), cel(ellipse(0, 0, 13), C.red)), size * 0.44, 0, {
      turn: -20,
    }),
  );

/** A pair of cymbals with red cloth. */
export const cymbals = (size = 110): Drawing =>
  stack(
    [-1, 1].map((d) =>
      at(
        stack(
          cel(ellipse(0, 0, size * 0.15, size * 0.34), BRASS),
          cel(ellipse(d * size * 0.09, 0, size * 0.08, size * 0.12), shade(BRASS, 0.15), { line: 3.5 }),
          line(path`M${d * size * 0.16},0q${d * 16},10 ${d * 6},34`, C.red, 7),
        ),
        d * size * 0.26,
        0,
        { turn: d * 12 },
      ),
    ),
  );

/** The loud horn of weddings. */
export const suona = (size = 130): Drawing => {
  // Half the length, so that the parts can be placed as shares from the middle: -h is the tip of
  // the reed and h the corners of the bell. At 130, h is 65, and the reed runs from -65 to -39.
  // The curve of the mouth sags slightly below h, to about 69.
  const h = size / 2;
  // The tube starts at -0.62h, a little above the reed's end at -0.6h, so no gap shows between
  // them. Tube and bell meet at 0.34h with the same half width of 13; change one and the other
  // must follow. These widths stay fixed while the mouth grows with h, so below a size of 52 the
  // mouth would be narrower than the throat.
  return stack(
    rod(path`M0,${-h}V${-h * 0.6}`, BRASS, 5),
    cel(path`M-8,${-h * 0.62}H8L13,${h * 0.34}H-13z`, '#8A4A3C', {
      inside: fill([-0.4, -0.2, 0, 0.2].map((t) => ellipse(0, t * h, 3.4)).join(''), '#3D2436'),
    }),
    cel(
      path`M-13,${h * 0.34}H13Q20,${h * 0.7} ${h * 0.5},${h}Q0,${h * 1.12} ${-h * 0.5},${h}Q-20,${h * 0.7} -13,${h * 0.34}z`,
      BRASS,
    ),
  );
};

/** The fiddle of two strings, with its bow. */
export const erhu = (size = 170): Drawing => {
  // Half the height; lengths along the neck are shares of it, while the thicknesses and the bow
  // keep their fixed measures at every size. At 170, h is 85 and the sound box reaches from 42.5
  // to about 83.
  const h = size / 2;
  // Painted from back to front: neck and string both run down to 0.7h, inside the box that starts
  // at 0.5h, so the box has to come after them to hide their ends. The bow comes last because it
  // crosses in front of the string, at 0.36h, just above the box.
  return stack(
    rod(path`M0,${-h}V${h * 0.7}`, '#8A4A3C', 8),
    rod(path`M-14,${-h * 0.84}h18M-14,${-h * 0.66}h18`, '#5A3A3C', 6),
    line(path`M8,${-h * 0.8}V${h * 0.7}`, '#FFF6E3', 3),
    cel(
      path`M-22,${h * 0.56}L-14,${h * 0.5}H16L24,${h * 0.56}V${h * 0.9}L16,${h * 0.98}H-14L-22,${h * 0.9}z`,
      '#8A4A3C',
      { inside: fill(ellipse(1, h * 0.74, 13), '#D9C39A') },
    ),
    at(stack(rod('M-60,0H56', WOOD.rail, 5), line('M-58,7H54', '#FFFFFF', 3)), 14, h * 0.36, { turn: -8 }),
  );
};

/** A hot-water bottle of rubber, in its knitted coat. */
export const hotWaterBottle = (size = 90, colour: string = C.red): Drawing => {
  // Half the height, 45 at the default size. The body is 0.62h wide to each side, about 28, but
  // the neck and the pattern of the coat have fixed widths.
  const h = size / 2;
  // The neck ends at -0.6h and the body begins at -0.7h, so the body, painted second, covers the
  // joint. Each t mirrors the bend before it, which makes the knitted rows swing up and down in
  // steps of 20. The rows start at -h, outside the body, and the upper one is 100 long, so it
  // crosses the whole body only up to a size of about 123.
  return stack(
    cel(roundRect(-9, -h, 18, h * 0.4, 4), shade(colour, 0.3)),
    cel(
      path`M-12,${-h * 0.7}H12Q${h * 0.66},${-h * 0.6} ${h * 0.62},${h * 0.2}V${h * 0.8}Q${h * 0.6},${h} ${h * 0.36},${h}H${-h * 0.36}Q${-h * 0.6},${h} ${-h * 0.62},${h * 0.8}V${h * 0.2}Q${-h * 0.66},${-h * 0.6} -12,${-h * 0.7}z`,
      colour,
      {
        inside: line(
          path`M${-h},${-h * 0.1}q10,-8 20,0t20,0t20,0t20,0t20,0M${-h},${h * 0.5}q10,-8 20,0t20,0t20,0t20,0t20,0`,
          '#FFFFFF',
          4.5,
        ),
      },
    ),
  );
};

/** A remote control. */
export const remote = (size = 96): Drawing =>
  stack(
    cel(roundRect(-size * 0.17, -size / 2, size * 0.34, size, 11), '#5A5478'),
    fill(ellipse(0, -size * 0.36, 6), C.red),
    fill(
      [-0.18, -0.02, 0.14, 0.3].flatMap((y) => [-0.08, 0.08].map((x) => ellipse(x * size, y * size, 4.6))).join(''),
      '#FFF6E3',
    ),
  );

/** A roll of sticky tape. */
export const tapeRoll = (size = 70, colour = '#E8C48A'): Drawing =>
  stack(
    cel(path`M0,${size * 0.36}H${size * 0.56}l-5,7 5,7H0z`, colour, { line: 4 }),
    cel(
      `${path`M${-size * 0.44},0A${size * 0.44},${size * 0.44} 0 1 1 ${size * 0.44},0A${size * 0.44},${size * 0.44} 0 1 1 ${-size * 0.44},0z`}${ellipse(0, 0, size * 0.22)}`,
      colour,
      { shift: [-3, -3] },
    ),
  );

/** A tape measure, pulled out. */
export const tapeMeasure = (size = 110, colour: string = C.yellow): Drawing =>
  stack(
    cel(path`M0,${size * 0.12}H${size / 2}v15H0z`, '#FFF6E3', {
      line: 4,
      inside: line([0.1, 0.18, 0.26, 0.34, 0.42].map((t) => path`M${t * size},${size * 0.12}v8`).join(''), INK, 3),
    }),
    cel(roundRect(-size / 2, -size * 0.26, size * 0.54, size * 0.54, 14), colour, {
      inside: fill(ellipse(-size * 0.23, 0, size * 0.13), '#FFFFFF'),
    }),
  );

/** A heap of sunflower seeds. */
export const sunflowerSeeds = (size = 80): Drawing =>
  stack(
    [
      [-0.34, 0.2, 60],
      [0, 0.24, 94],
      [0.34, 0.2, 120],
      [-0.18, 0.02, 40],
      [0.18, 0.02, 140],
      [0, -0.16, 84],
    ].map(([x = 0, y = 0, turn = 0]) =>
      at(
        cel('M0,-15C10,-4 9,12 0,15C-9,12 -10,-4 0,-15z', '#4E4560', {
          line: 3.5,
          inside: line('M-3,-10v22M4,-8v18', '#FFF6E3', 2.6),
        }),
        x * size,
        y * size,
        { turn },
      ),
    ),
  );

/** A bale of straw. */
export const strawBale = (size = 130): Drawing =>
  cel(roundRect(-size / 2, -size * 0.3, size, size * 0.6, 12), '#EBC463', {
    inside: stack(
      line(
        [0, 1, 2, 3, 4, 5, 6, 7]
          .map(
            (i) =>
              path`M${-size / 2 + 8 + i * size * 0.12},${-size * 0.2 + (i % 3) * 16}l${size * 0.1},${i % 2 ? 5 : -5}`,
          )
          .join(''),
        shade('#EBC463', 0.28),
        4,
      ),
      line(path`M${-size * 0.22},${-size * 0.4}v${size}M${size * 0.22},${-size * 0.4}v${size}`, '#C25B3F', 6),
    ),
  });

/** A long cloth with words, on two poles or held by two: `banner('热烈欢迎')`. */
export const clothBanner = (text: string, { width: w = 420, colour = '#D8303F' } = {}): Drawing =>
  stack(
    rod(path`M${-w / 2},-56V90M${w / 2},-56V90`, WOOD.rail, 8),
    cel(path`M${-w / 2},-40Q0,-26 ${w / 2},-40V26Q0,40 ${-w / 2},26z`, colour),
    at(words(text, 42, { colour: '#FFE9A0', width: w - 40 }), 0, 0),
  );

/** Couplets for a door: two red strips, and a short one above them. */
export const couplets = (left: string, right: string, above = '', gap = 190): Drawing => {
  // Writes the text downwards, one character at a time, centred on the strip. Spreading the string
  // keeps characters made of two code units whole. Five characters get size 30 and steps of 36,
  // from -72 to 72; seven shrink to about 27 with steps of 29, from -88 to 88, and stay within the
  // strip's 110 each way. An empty text leaves a bare red strip.
  const strip = (text: string, x: number) =>
    stack(
      cel(roundRect(x - 20, -110, 40, 220, 3), '#E2453F', { line: 3.5 }),
      [...text].map((sign, i, all) =>
        at(
          words(sign, Math.min(30, 190 / all.length), { colour: '#3D2436' }),
          x,
          (i - (all.length - 1) / 2) * Math.min(36, 206 / all.length),
        ),
      ),
    );
  // The gap is measured between the middles of the strips, so 190 puts them at 95 and -95 with 150
  // free between their edges. The upper strip keeps its width of 132 whatever the gap, and ends at
  // -132, 22 above the others. An empty text for it leaves it out altogether.
  return stack(
    strip(right, gap / 2),
    strip(left, -gap / 2),
    above &&
      stack(
        cel(roundRect(-66, -170, 132, 38, 3), '#E2453F', { line: 3.5 }),
        at(words(above, 28, { colour: '#3D2436', width: 120 }), 0, -151),
      ),
  );
};

/** A mosquito with a face, sucker first, looking left. */
export const mosquito = (size = 90): Drawing =>
  at(
    stack(
      line('M-8,12L-26,40L-20,62M8,14L4,44L14,64M22,10L36,36L50,52', INK, 6),
      cel('M6,-10C-10,-60 10,-92 34,-84C50,-76 34,-34 16,-6z', '#D6E6FA', { line: 4 }),
      cel('M16,-8C24,-50 58,-78 76,-60C86,-44 54,-14 24,-2z', '#EAF3FF', { line: 4 }),
      cel('M-6,-14C20,-24 62,-6 84,22C60,34 14,30 -8,16z', '#8C7BA8', {
        line: 5,
        inside: line('M22,-24L16,40M42,-16L36,40M60,-6L56,40', '#5E4F7C', 7),
      }),
      rod('M-52,8L-92,26', '#E8505A', 4, { line: 3.5 }),
      cel(ellipse(-30, -2, 26, 24), '#8C7BA8', { line: 5 }),
      [-42, -22].map((x) =>
        stack(cel(ellipse(x, -8, 11, 12), '#FFFFFF', { line: 3 }), fill(ellipse(x - 3, -6, 4.5, 6), INK)),
      ),
      line('M-36,-26q-8,-16 -20,-18M-22,-26q0,-16 -8,-22', INK, 5),
    ),
    0,
    0,
    { scale: size / 176 },
  );
