/** The landing through a spyhole: everything bends toward the glass, and the door stands before everybody who rings. */
import { at, cel, ellipse, fill, gradient, INK, line, path, roundRect, shade, stack } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import { glow } from '../time.ts';
import { hung, onTop, type Plan } from './plan.ts';

/**
 * Centre and radius of the round opening, which reaches from x 200 to 800 and from y -412 to 188.
 * The cut in the door, the rings, the dark rim and the gleam are derived from these, but the
 * landing isn't: its coordinates are written out and need adjusting by hand if the circle moves.
 */
const [X, Y, R] = [500, -112, 300];

/** People put here with feet at about y 700 and a scale of 0.8 or more look in from much too near. */
const spyhole: Plan = {
  wall: '#BFD3CF',
  floor: '#A9A3C0',
  accent: '#5B4A9E',
  // The picture is built in depth: the landing, what stands on it, the door with its hole in
  // `front`, and in `near` what hangs on this side of the door.
  draw: ({ frame, wall: colour, floor: stone, accent }) => {
    // A neighbour's door, bowed as if seen through the lens: 104 wide at the top, 132 at the foot,
    // with sides that curve outward. Both calls pass x 0 and leave place and tilt to `at`, so the
    // turn is about the door's own foot.
    const far = (x: number, tint: string) =>
      stack(
        cel(path`M${x - 66},-20Q${x - 74},-190 ${x - 52},-300H${x + 52}Q${x + 74},-190 ${x + 66},-20z`, tint, {
          line: 4,
        }),
        cel(ellipse(x + 40, -150, 7), '#FFD95E', { line: 3 }),
      );
    // The far edge bulges upward: it begins and ends at y 40, and the control point at -80 lifts
    // its middle to -20.
    const ground = path`M120,40Q500,-80 880,40V${frame.down}H120z`;
    // Joints that fan out toward the viewer. For t 0.2 one runs from x 464 at the back to 236 in
    // front, for t 0.5 it stays straight at 500. They start at y -18, just below the floor's
    // highest point.
    const tiles = [0.2, 0.36, 0.5, 0.64, 0.8]
      .map((t) => path`M${440 + t * 120},-18Q${300 + t * 400},60 ${60 + t * 880},260`)
      .join('');
    // The rectangle of the whole door, not the opening; the circle is added to the same path
    // further down.
    const hole = path`M0,${-frame.up}H1000V${frame.down}H0z`;
    // Four panel outlines joined into one path. Their inner edges reach under the brass ring, so
    // they must be drawn before it.
    const panels =
      roundRect(40, -470, 150, 300, 14) +
      roundRect(810, -470, 150, 300, 14) +
      roundRect(40, -110, 150, 340, 14) +
      roundRect(810, -110, 150, 340, 14);
    // `fill` draws a solid door, so its `svg` is replaced while its other fields are kept. Under
    // the evenodd rule a point inside both rectangle and circle doesn't count as filled, which
    // opens the hole. The ring is an ink line of 53 under a golden one of 44 on the same radius,
    // leaving 4.5 of ink on each side.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}h-1000z`, colour),
        fill(path`M120,-120Q500,-170 880,-120V40H120z`, shade(colour, 0.2)),
        fill(ground, stone),
        line(tiles + path`M120,110Q500,20 880,110M120,200Q500,110 880,200`, shade(stone, 0.24), 4),
      ],
      furniture: {
        doorLeft: at(far(0, '#3F7F9F'), 318, 40, { turn: -9 }),
        doorRight: at(far(0, '#5F8F5A'), 682, 40, { turn: 9 }),
        bulb: stack(line('M500,-420V-372', INK, 5), cel(ellipse(500, -352, 15, 18), '#FFF3B0', { line: 4 })),
      },
      things: {
        cat: onTop('cat', 62, 420, 40),
        parcel: onTop('package', 66, 590, 40),
        eye: hung('eye', 60, 500, -110),
        mouse: onTop('mouse', 42, 500, 60),
        broom: onTop('broom', 90, 630, -10),
        umbrella: onTop('closed-umbrella', 70, 360, 0),
      },
      front: {
        door: stack(
          { ...fill(hole, accent), svg: `<path d="${hole}${ellipse(X, Y, R)}" fill="${accent}" fill-rule="evenodd"/>` },
          line(panels, shade(accent, 0.34), 6),
          line(ellipse(X, Y, R + 12), INK, 53),
          line(ellipse(X, Y, R + 12), '#E9B84A', 44),
          line(ellipse(X, Y, R + 20), '#FFDF8A', 9),
          line(ellipse(X, Y, R - 9), INK, 5),
          fill(
            ellipse(X, Y, R - 8),
            gradient(
              [
                ['#2B2357', 0],
                ['#2B2357', 0],
                ['#2B2357', 0.5],
              ],
              { way: 'out', at: [0, 0.72, 1] },
            ),
          ),
          line(path`M${X - 226},${Y - 70}Q${X - 190},${Y - 190} ${X - 70},${Y - 226}`, '#FFFFFF', 15, { opacity: 0.8 }),
        ),
      },
      near: {
        note: at(note(['明早', '七点', '上班'], { width: 100, height: 124, turn: -4 }), 106, -330),
        key: hung('key', 66, 890, -330, { turn: 20 }),
        chain: hung('chains', 70, 890, -60),
        bell: hung('bell', 56, 890, -430),
        calendar: hung('calendar', 66, 106, -180),
        coat: hung('coat', 96, 110, 20),
        hat: hung('top-hat', 64, 110, -80),
        bag: hung('handbag', 66, 890, 60),
        slipper: hung('thong-sandal', 56, 150, 236),
        slipperRight: hung('thong-sandal', 56, 230, 246, { flip: true }),
        bat: hung('cricket-game', 74, 890, 180),
        pan: hung('cooking', 66, 800, 230),
        spider: hung('spider', 42, 200, -470),
        letter: hung('envelope', 52, 330, 250, { turn: 8 }),
        phone: hung('telephone-receiver', 52, 108, 130),
        mask: hung('performing-arts', 56, 700, 250),
        banana: hung('banana', 44, 420, 256),
        ball: hung('yarn', 46, 600, 252),
        umbrella2: hung('umbrella', 62, 940, 250),
        glasses: hung('glasses', 52, 110, 190),
        torch: hung('light-bulb', 44, 800, -470),
        sock: hung('socks', 46, 60, 250),
      },
      lights: [at(glow(200), 500, -340)],
    };
  },
};

/**
 * A named export, unlike the default exports of the other plans here, so it has to be imported by
 * this name.
 */
export const spyholes = { 'stairs.spyhole': spyhole };
