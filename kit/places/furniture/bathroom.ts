/** What stands in a bathroom. The origin is the middle of the feet. */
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
  withTops,
} from '../../draw/index.ts';
import { block, feet, front, knob, pane, STEEL, WHITE_WARE } from './parts.ts';

/**
 * White ware gets its shadow colour by hand here, through `ware` and in the tub, instead of
 * leaving it to `cel`.
 */
const WARE_SHADE = '#D3D3EE';
const ware = (shape: string) => cel(shape, WHITE_WARE, { shade: WARE_SHADE });

export interface BathOptions {
  width?: number;
  colour?: string;
  /** Sits in the water: origin at the water line. */
  bather?: Drawing;
  /** Foam on the water. */
  foam?: boolean;
}

/** A bathtub on four feet with its tap. */
export function bathtub({ width: w = 360, colour = WHITE_WARE, bather, foam = true }: BathOptions = {}): Drawing {
  // The tap rises behind the rim and bends left, ending 46 nearer to the middle at height 192.
  const tap = path`M${w * 0.43},-128V-192q0,-20 -20,-20h-12q-14,0 -14,14v6`;
  // Heights alternate between two values and radii go round 22, 18 and 14, which keeps the row of
  // foam from looking regular.
  const bubbles = [-0.36, -0.26, -0.14, -0.02, 0.1, 0.21, 0.31].map((x, i) =>
    cel(ellipse(x * w, -136 - (i % 2) * 8, 22 - (i % 3) * 4), '#FFFFFF', { shade: '#CFEAFB', line: 3.5 }),
  );
  // The order makes the bath look filled: bather, then foam, then the front of the tub and its
  // rim, which hide whatever hangs below the water line at -126. If `shade` gives a colour back
  // unchanged, the tub takes `WARE_SHADE`, so that its shadow still shows.
  return stack(
    groundShadow(w * 1.02, 28),
    rod(tap, STEEL),
    bather && at(bather, -w * 0.1, -126),
    foam && bubbles,
    [-0.36, 0.36].map((x) => cel(path`M${x * w - 18},-22h36q2,22 -18,22t-18,-22z`, '#FFD95E')),
    cel(
      path`M${-w * 0.47},-122h${w * 0.94}q-4,66 -38,94q-14,10 -34,10H${-w * 0.47 + 72}q-20,0 -34,-10q-34,-28 -38,-94z`,
      colour,
      { shade: shade(colour) === colour ? WARE_SHADE : shade(colour), shift: [-10, -6] },
    ),
    cel(roundRect(-w / 2, -136, w, 24, 12), light(colour, 0.6)),
  );
}

/** A toilet from the front, lid up. */
export function toilet({ width: w = 110 }: { width?: number } = {}): Drawing {
  // Everything below is drawn for a width of 110 and then scaled as a whole about the origin, so
  // the feet stay on the ground. A width of 55 gives a scale of 0.5.
  const k = w / 110;
  return at(
    withTops(
      [[-46, -122, 92]],
      groundShadow(110, 20),
      ware(roundRect(-50, -214, 100, 84, 12)),
      ware(roundRect(-56, -224, 112, 20, 8)),
      cel(roundRect(24, -196, 20, 9, 4), STEEL, { line: 3 }),
      ware('M-42,-120q0,-62 42,-62t42,62z'),
      ware('M-30,-84h60l8,80q0,4 -6,4h-64q-6,0 -6,-4z'),
      ware('M-50,-116h100q4,66 -50,66t-50,-66z'),
      cel(ellipse(0, -116, 50, 13), WHITE_WARE, { shade: WARE_SHADE }),
      fill(ellipse(0, -114, 33, 7), '#8FCBEA'),
    ),
    0,
    0,
    { scale: k },
  );
}

/** A basin on a cupboard, with its tap. */
export function washbasin({ width: w = 150, colour = '#7CC7C0' }: { width?: number; colour?: string } = {}): Drawing {
  const tap = 'M0,-174V-208q0,-16 16,-16q14,0 14,14v4';
  // The list at the start gives the surface for things to stand on as left edge, height and width.
  // Doors and knobs are shares of the width and mirror each other: at 150 the doors end 3 from the
  // middle and the knobs sit at 10.5.
  return withTops(
    [[-w / 2, -174, w]],
    groundShadow(w, 18),
    feet(w * 0.86, 14, shade(colour, 0.4)),
    block(-w * 0.42, -8, w * 0.84, 118, colour),
    front(-w * 0.37, -112, w * 0.35, 92, colour),
    front(w * 0.02, -112, w * 0.35, 92, colour),
    knob(-w * 0.07, -68),
    knob(w * 0.07, -68),
    rod(tap, STEEL, 9),
    ware(path`M${-w / 2},-168h${w}q0,46 -44,46h${-w + 88}q-44,0 -44,-46z`),
    ware(roundRect(-w / 2 - 5, -176, w + 10, 16, 8)),
  );
}

/** A washing machine with its drum full of clothes; `shaking` for one that walks. */
export function washingMachine({
  width: w = 140,
  colour = '#F4F7FB',
}: {
  width?: number;
  colour?: string;
} = {}): Drawing {
  // Height and drum follow from the width: 140 gives a height of 162.4 and a radius of 43.4.
  const [h, r] = [w * 1.16, w * 0.31];
  // The clothes are drawn around 0,0 like the drum that takes them as its `inside`, and both are
  // moved into place together. The two heaps run on to 1.1 of the radius, so no gap is left at the
  // right.
  const clothes = stack(
    fill(ellipse(0, 0, r), '#BFEBFF'),
    fill(
      path`M${-r},${r * 0.1}q${r * 0.4},${-r * 0.5} ${r * 0.8},${-r * 0.1}t${r * 1.3},${-r * 0.1}v${r * 1.4}h${-r * 2.1}z`,
      C.pink,
    ),
    fill(path`M${-r},${r * 0.5}q${r * 0.6},${-r * 0.4} ${r},0t${r * 1.1},0v${r}h${-r * 2.1}z`, C.purple),
  );
  return stack(
    groundShadow(w * 1.04, 18),
    block(-w / 2, 0, w, h, colour, 10),
    fill(roundRect(-w * 0.42, -h + 12, w * 0.34, h * 0.12, 4), '#D3DCEA'),
    knob(w * 0.08, -h + 12 + h * 0.06, C.yellow),
    fill(roundRect(w * 0.2, -h + 14, w * 0.24, h * 0.1, 4), '#3F5A78'),
    line(path`M${-w / 2 + 4},${-h * 0.79}h${w - 8}`, shade(colour, 0.36), 4),
    cel(ellipse(0, -h * 0.4, r + 11), STEEL),
    at(cel(ellipse(0, 0, r), '#BFEBFF', { line: 3.5, inside: clothes, shift: [0, 0] }), 0, -h * 0.4),
    line(path`M${-r * 0.55},${-h * 0.4 - r * 0.3}q${r * 0.2},${-r * 0.35} ${r * 0.55},${-r * 0.35}`, '#FFFFFF', 6, {
      opacity: 0.85,
    }),
  );
}

/** A glass shower cabin, open above. */
export function shower({ width: w = 170, height: h = 380 }: { width?: number; height?: number } = {}): Drawing {
  // The pipe starts at the red knob, climbs to 4 below the full height and bends left to the
  // shower head.
  const pipe = path`M${w * 0.28},${-h * 0.36}V${-h + 20}q0,-16 -16,-16H${w * 0.02}`;
  // Neighbouring jets have different dashes, so their gaps do not line up.
  const rain = [-0.16, -0.06, 0.04, 0.14].map((x, i) =>
    line(path`M${x * w},${-h + 52}v${h * 0.5}`, '#A9DDF7', 4, { dash: i % 2 ? '14 20' : '20 16', opacity: 0.9 }),
  );
  // The pane lies over pipe and rain at less than half opacity, so both show through; frame and
  // tray follow at full strength.
  return stack(
    groundShadow(w * 1.06, 20),
    rod(pipe, STEEL, 8),
    cel(path`M${-w * 0.14},${-h + 40}q2,-26 ${w * 0.15},-28q${w * 0.13},2 ${w * 0.15},28z`, STEEL),
    rain,
    knob(w * 0.28, -h * 0.36, C.red),
    at(pane(-w / 2, -h * 0.94, w, h * 0.92, '#CFEFFB', 6), 0, 0, { opacity: 0.45 }),
    rod(roundRect(-w / 2, -h * 0.94, w, h * 0.92, 6), STEEL, 4, { line: 4 }),
    ware(roundRect(-w * 0.54, -20, w * 1.08, 20, 8)),
  );
}

/** A curtain with dots on a rail 420 wide; origin where the rail begins. */
export function showerCurtain({
  height: h = 400,
  colour = '#FFD6E2',
}: {
  height?: number;
  colour?: string;
} = {}): Drawing {
  // The curtain is 120 wide at any height, drawn together at the left of the rail. Its hem is four
  // waves of 30, which bring the outline back from 74 to -46; changing one number there means
  // changing the others.
  const shape = path`M-46,8H74q-8,${h * 0.5} 0,${h}q-14,12 -30,0t-30,0t-30,0t-30,0q8,${-h * 0.5} 0,${-h}z`;
  // Three columns by four rows, each column 16 lower than the one to its left. At height 400 the
  // last dot lies at y 349, well above the hem.
  const dots = Array.from({ length: 12 }, (_, i) =>
    ellipse(-18 + (i % 3) * 36, 44 + Math.floor(i / 3) * (h / 4.4) + (i % 3) * 16, 9),
  ).join('');
  const folds = line(path`M-16,8v${h}M14,8v${h}M44,8v${h}`, shade(colour, 0.2), 4);
  const rail = 'M-66,0H360';
  return stack(
    rod(rail, STEEL, 8),
    cel(shape, colour, { inside: stack(folds, fill(dots, '#FFFFFF')) }),
    [-36, -6, 26, 58].map((x) => line(ellipse(x, 2, 8), INK, 4)),
  );
}
