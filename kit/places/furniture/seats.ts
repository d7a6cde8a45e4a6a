/** Things to sit on. The origin is the middle of the feet. */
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
import { block, cushion, feet, STEEL } from './parts.ts';

/**
 * Shared by the seats that can be resized, each of which fills in its own default width and
 * colour. Sofa, armchair and chair derive their heights from `width`; stool, office chair and
 * bench keep fixed heights, so a wider one gets no taller.
 */
export interface SeatOptions {
  width?: number;
  colour?: string;
}

export interface SofaOptions extends SeatOptions {
  /** Colours of the cushions on it, from left to right. */
  cushions?: string[];
}

/** A sofa with round arms; its seat is about 0.3 of the width high. */
export function sofa({ width: w = 420, colour = '#4FB6C9', cushions = [] }: SofaOptions = {}): Drawing {
  // Fractions of the width, by cushion index: at 420 the first lies at -126, the second at 130.2,
  // the third at -33.6. Further cushions fall back to 0, the middle.
  const places = [-0.3, 0.31, -0.08];
  const seam = line(path`M0,${-w * 0.47}v${w * 0.2}`, shade(colour, 0.34), 4);
  const buttons = [-0.26, 0, 0.26].map((x) => cel(ellipse(w * x, -w * 0.4, 4), shade(colour, 0.3), { line: 0 }));
  // `x` is the left edge. The two pads, drawn at -0.385 w and 0, meet exactly on the centre line.
  const seat = (x: number) => cel(roundRect(x, -w * 0.29, w * 0.385, w * 0.125, 15), light(colour, 0.2));
  const arm = (x: number) => {
    // The curl takes 0.07 w of an arm 0.15 w wide, which leaves 0.04 w on both sides.
    const roll = line(
      path`M${x + w * 0.04},${-w * 0.27}q${w * 0.035},${-w * 0.045} ${w * 0.07},0`,
      shade(colour, 0.34),
      4,
    );
    return stack(cel(roundRect(x, -w * 0.345, w * 0.15, w * 0.3, 30), colour), roll);
  };
  // Later pieces cover earlier ones: the pads hide the seam's lower end, and the arms, starting at
  // 0.37 w, hide the last 0.015 w of the pads. The declared top lies 0.02 w below the pads' upper
  // edge, so whatever rests there sinks in a little; move both together.
  return withTops(
    [[-w * 0.36, -w * 0.27, w * 0.72]],
    groundShadow(w * 1.06, 32),
    feet(w * 0.94, 24),
    cel(roundRect(-w * 0.44, -w * 0.52, w * 0.88, w * 0.44, 36), colour),
    seam,
    buttons,
    cushions.map((tint, i) => at(cushion(w * 0.19, tint), w * (places[i] ?? 0), -w * 0.345, { turn: i % 2 ? 9 : -11 })),
    seat(-w * 0.385),
    seat(0),
    cel(roundRect(-w * 0.42, -w * 0.175, w * 0.84, w * 0.125, 12), colour),
    arm(-w * 0.52),
    arm(w * 0.37),
  );
}

/** A deep chair for one. */
export function armchair({ width: w = 210, colour = C.orange }: SeatOptions = {}): Drawing {
  // The top spans -0.28 w to 0.28 w, just the gap between the arms. The seat pad is wider, so the
  // arms must come after it to cover its ends.
  return withTops(
    [[-w * 0.28, -w * 0.49, w * 0.56]],
    groundShadow(w * 1.05),
    feet(w * 0.9, 22),
    cel(roundRect(-w * 0.39, -w * 1.06, w * 0.78, w * 0.95, 44), colour, {
      inside: line(
        path`M${-w * 0.12},${-w * 0.96}v${w * 0.36}M${w * 0.12},${-w * 0.96}v${w * 0.36}`,
        shade(colour, 0.34),
        4,
      ),
    }),
    cel(roundRect(-w * 0.34, -w * 0.52, w * 0.68, w * 0.24, 18), light(colour, 0.2)),
    cel(roundRect(-w * 0.36, -w * 0.3, w * 0.72, w * 0.2, 10), colour),
    cel(roundRect(-w * 0.5, -w * 0.62, w * 0.22, w * 0.53, 24), colour),
    cel(roundRect(w * 0.28, -w * 0.62, w * 0.22, w * 0.53, 24), colour),
  );
}

/** A plain chair seen from the front, 84 wide and 200 high. */
export function chair({ width: w = 84, colour = '#E08E4A' }: SeatOptions = {}): Drawing {
  // Scale against the 84-wide design: a width of 126 gives 1.5, and so a chair 300 high. Line
  // widths stay as they are.
  const k = w / 84;
  const slats = line(
    path`M${-21 * k},${-186 * k}v${76 * k}M0,${-186 * k}v${76 * k}M${21 * k},${-186 * k}v${76 * k}`,
    shade(colour),
    5,
  );
  return withTops(
    [[-w * 0.5, -95 * k, w]],
    groundShadow(w * 1.25),
    block(-w * 0.47, 0, 12 * k, 90 * k, shade(colour, 0.2), 4),
    block(w * 0.47 - 12 * k, 0, 12 * k, 90 * k, shade(colour, 0.2), 4),
    cel(roundRect(-w / 2, -200 * k, w, 108 * k, 18 * k), colour, { inside: slats }),
    cel(roundRect(-w * 0.57, -100 * k, w * 1.14, 24 * k, 10 * k), light(colour, 0.14)),
  );
}

/**
 * A stool with splayed legs and a rung between them; things rest on it at 112, whatever its width.
 */
export function stool({ width: w = 80, colour = C.red }: SeatOptions = {}): Drawing {
  // Both ends are fractions of the width: at 80 the right leg runs from 20.8 under the seat to
  // 28.8 at the floor.
  const leg = (from: number, to: number) => {
    const shape = path`M${from * w},-96L${to * w},-3`;
    return rod(shape, WOOD.rail, 9);
  };
  return withTops(
    [[-w / 2, -112, w]],
    groundShadow(w * 1.1),
    leg(-0.26, -0.36),
    leg(0.26, 0.36),
    rod(path`M${-w * 0.3},-42h${w * 0.6}`, WOOD.rail, 5, { line: 4 }),
    cel(roundRect(-w / 2, -116, w, 26, 13), colour),
  );
}

/** A swivel chair on five castors. */
export function officeChair({ width: w = 120, colour = '#5B7FD0' }: SeatOptions = {}): Drawing {
  const base = path`M0,-26L${-w * 0.4},-9M0,-26L${w * 0.4},-9M0,-26V-9`;
  // The seat pad comes last to cover the column's upper end and the back's lower edge. Because
  // these heights ignore `width`, `deskChair` shrinks the whole drawing to get a lower seat.
  return withTops(
    [[-w * 0.46, -106, w * 0.92]],
    groundShadow(w * 1.05),
    rod(path`M0,-84V-26`, STEEL, 11),
    rod(base, '#8C86A4', 8),
    [-0.42, 0, 0.42].map((x) => cel(ellipse(x * w, -7, 8), '#5B5470', { line: 3.5 })),
    cel(roundRect(-w * 0.42, -236, w * 0.84, 132, 34), colour, {
      inside: line(path`M${-w * 0.24},-150h${w * 0.48}`, shade(colour, 0.34), 4),
    }),
    cel(roundRect(-w * 0.5, -112, w, 32, 15), light(colour, 0.14)),
  );
}

/** A park bench with a back of slats. */
export function bench({ width: w = 280, colour = WOOD.rail }: SeatOptions = {}): Drawing {
  const slat = (y: number) => cel(roundRect(-w / 2, y, w, 20, 8), colour, { shift: [-4, -4] });
  // `x` is the leg's centre, hence half of its 16 is taken off.
  const leg = (x: number) => block(x - 8, 0, 16, 128, '#6E6486', 5);
  // Legs go first so that slats and seat cross in front of them.
  return withTops(
    [[-w * 0.5, -62, w]],
    groundShadow(w * 1.05),
    leg(-w * 0.38),
    leg(w * 0.38),
    slat(-132),
    slat(-104),
    cel(roundRect(-w * 0.53, -66, w * 1.06, 22, 9), light(colour, 0.15)),
  );
}

/** A golden throne on its step, 340 wide; its seat lies 132 high. */
export function throne(colour: string = C.red): Drawing {
  const gold = '#FFCB3D';
  // All measures are fixed, so a change to the seat pad at -132 needs the top at -126 changed too.
  return withTops(
    [[-66, -126, 132]],
    cel(roundRect(-170, -26, 340, 28, 8), '#D9604C'),
    cel(roundRect(-140, -50, 280, 28, 8), '#E87A5C'),
    cel('M-78,-50V-226C-78,-270 -34,-262 0,-296C34,-262 78,-270 78,-226V-50z', gold),
    cel('M-56,-120V-216C-50,-238 -20,-240 0,-262C20,-240 50,-238 56,-216V-120z', colour, {
      line: 3.5,
      inside: fill(
        ['-30,-190', '30,-190', '0,-160', '-30,-140', '30,-140']
          .map((p) => {
            // Turns a text such as '-30,-190' into the centre of one gold dot.
            const [x = 0, y = 0] = p.split(',').map(Number);
            return ellipse(x, y, 5);
          })
          .join(''),
        gold,
      ),
    }),
    cel(ellipse(0, -290, 17), C.red),
    cel(roundRect(-72, -132, 144, 34, 12), light(colour, 0.15)),
    cel(roundRect(-66, -102, 132, 52, 6), gold),
    [-1, 1].map((side) =>
      stack(cel(roundRect(side * 84 - 17, -160, 34, 110, 12), gold), cel(ellipse(side * 84, -164, 20), gold)),
    ),
  );
}
