/** Beds, seen from the side: the head is at the left. The origin is the middle of the feet. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { block, STEEL } from './parts.ts';

const LINEN = '#FFFDF8';

export interface BedOptions {
  width?: number;
  /** Colour of the blanket. */
  colour?: string;
  /** Lies in the bed, under the blanket: origin at the middle of the pillow. */
  sleeper?: Drawing;
}

/**
 * Edges in the coordinates of the bed. Up is negative, so `top` must be the smaller number of the
 * two.
 */
interface Blanket {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** A blanket with a turned-down edge and a soft pattern. */
function blanket({ left, right, top, bottom }: Blanket, colour: string): Drawing {
  const [w, h] = [right - left, bottom - top];
  // The upper edge bulges above `top` and the lower one sags below `bottom`, so the four edges are
  // guides for the outline, not its limits.
  const shape = path`M${left + 16},${top + 8}Q${left + w * 0.45},${top - h * 0.2} ${right},${top + h * 0.02}V${bottom}Q${left + w * 0.5},${bottom + 14} ${left - 4},${bottom - 4}z`;
  // The right side of this fold is the same curve as the line drawn last in `inside`, starting at
  // `left` + 50; change both together.
  const fold = path`M${left + 16},${top + 8}l34,-8q-6,${h * 0.5} -20,${h + 4}l-36,0z`;
  const dots = [0.34, 0.52, 0.7, 0.88].flatMap((x, i) => [
    ellipse(left + w * x, top + h * 0.3, 7),
    ellipse(left + w * (x - 0.07), top + h * (i % 2 ? 0.7 : 0.66), 7),
  ]);
  return cel(shape, colour, {
    shift: [-8, -6],
    inside: stack(
      fill(dots.join(''), '#FFFFFF', { opacity: 0.35 }),
      fill(fold, light(colour, 0.62)),
      line(path`M${left + 50},${top}q-6,${h * 0.5} -20,${h + 4}`, shade(colour, 0.3), 3.5),
    ),
  });
}

/** A wooden bed with a pillow and a blanket. */
export function bed({ width: w = 420, colour = '#FF9A6B', sleeper }: BedOptions = {}): Drawing {
  const wood: string = WOOD.rail;
  // `x` is the left edge of the post. The ball on top adds 18 to the given height.
  const post = (x: number, height: number) =>
    stack(block(x, 0, 28, height, wood, 10), cel(ellipse(x + 14, -height - 5, 13), light(wood, 0.2)));
  // The sleeper comes after the pillow and before the blanket, which covers the body. The foot
  // post comes last and stands before the blanket. Heights are shares of the width too, so a wider
  // bed is also a higher one: at 420 the sleeper's origin is at -123, -168.
  return withTops(
    [[-w * 0.14, -w * 0.36, w * 0.58]],
    groundShadow(w * 1.04, 30),
    post(-w / 2, w * 0.56),
    block(-w / 2 + 16, -w * 0.09, w - 32, w * 0.12, wood, 8),
    cel(roundRect(-w / 2 + 24, -w * 0.31, w - 48, w * 0.15, 18), LINEN),
    cel(roundRect(-w / 2 + 32, -w * 0.42, w * 0.25, w * 0.14, 20), LINEN),
    sleeper && at(sleeper, -w / 2 + 32 + w * 0.13, -w * 0.4),
    blanket({ left: -w * 0.18, right: w / 2 - 20, top: -w * 0.37, bottom: -w * 0.12 }, colour),
    post(w / 2 - 28, w * 0.34),
  );
}

/** A hospital bed on castors with its back raised. */
export function hospitalBed({ width: w = 420, colour = '#7CC7E8', sleeper }: BedOptions = {}): Drawing {
  const rail = (shape: string, width = 8) => rod(shape, STEEL, width);
  // Centre height and radius are both 13, so the wheel just touches the floor.
  const wheel = (x: number) => stack(cel(ellipse(x, -13, 13), '#8C86A4'), fill(ellipse(x, -13, 4), LINEN));
  // Mattress and raised back are one outline. The pillow is drawn around 0,0 and turned by 34
  // degrees to lean with the back, but the sleeper is placed without a turn and has to come
  // already leaning. The side rail is last because it stands before the blanket.
  return withTops(
    [[-w * 0.12, -w * 0.28, w * 0.56]],
    groundShadow(w * 1.02, 28),
    wheel(-w * 0.4),
    wheel(w * 0.4),
    rail(path`M${-w * 0.4},-30V${-w * 0.17}M${w * 0.4},-30V${-w * 0.17}M${-w * 0.4},-42H${w * 0.4}`, 7),
    cel(roundRect(-w * 0.5, -w * 0.56, 20, w * 0.42, 10), WHITE),
    cel(
      path`M${-w * 0.45},${-w * 0.47}q8,-12 22,-4L${-w * 0.14},${-w * 0.25}H${w * 0.46}q12,0 12,12v${w * 0.06}q0,10 -12,10H${-w * 0.42}q-14,0 -14,-14z`,
      LINEN,
    ),
    at(cel(roundRect(-w * 0.12, -w * 0.065, w * 0.24, w * 0.13, 20), LINEN), -w * 0.31, -w * 0.42, { turn: 34 }),
    sleeper && at(sleeper, -w * 0.29, -w * 0.44),
    blanket({ left: -w * 0.14, right: w * 0.47, top: -w * 0.3, bottom: -w * 0.13 }, colour),
    cel(roundRect(w * 0.47, -w * 0.36, 20, w * 0.24, 10), WHITE),
    rail(
      path`M${-w * 0.04},${-w * 0.12}v${-w * 0.11}H${w * 0.26}v${w * 0.11}M${w * 0.06},${-w * 0.12}v${-w * 0.11}M${w * 0.16},${-w * 0.12}v${-w * 0.11}`,
      4,
    ),
  );
}

/**
 * `hospitalBed` above can use this because it reads it when called; a call at the top level of the
 * module before this line would throw.
 */
const WHITE = '#F4F7FB';

/** A drip stand with a full bag, 330 high. */
export function dripStand(colour: string = '#BFF0FF'): Drawing {
  // Upright, arm and foot bar in one path. The arm points left, so bag and tube hang on that side,
  // and the tube ends 96 left of the pole at height 92: the patient belongs there.
  const pole = 'M0,-10V-318M0,-306h-40M-34,-10h68';
  return stack(
    groundShadow(80, 12),
    rod(pole, STEEL, 7),
    line('M-40,-212C-42,-150 -92,-160 -96,-92', '#7FB7D8', 5),
    cel('M-62,-296h44v62q0,14 -22,18q-22,-4 -22,-18z', colour, {
      shade: '#7FCBEA',
      inside: fill('M-62,-262h44v60h-44z', C.blue, { opacity: 0.35 }),
    }),
  );
}
