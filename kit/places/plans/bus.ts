/** Inside a city bus, and its last row. */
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
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { glint, STEEL } from '../furniture/parts.ts';
import { floor, WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { passing } from './shared.ts';

/** A seat for two, from the front. */
function busSeat(colour: string): Drawing {
  // The stripes are 104 long on a backrest 132 wide, leaving 14 free at either side. The order
  // below matters: the cushion comes after the legs and the backrest and covers where they meet
  // it, from y -74 to -58 at the back and -34 to -28 at the legs. The legs end at 0, so the origin
  // is the floor.
  const stripe = line('M-52,-150h104M-52,-126h104', light(colour, 0.5), 6);
  return stack(
    cel(roundRect(-48, -34, 20, 34, 4), '#7E86A8', { line: 4 }),
    cel(roundRect(28, -34, 20, 34, 4), '#7E86A8', { line: 4 }),
    cel(roundRect(-66, -188, 132, 130, 26), colour, { inside: stripe }),
    cel(roundRect(-70, -74, 140, 46, 18), light(colour, 0.16)),
    rod('M-60,-184q60,-22 120,0', '#FFCB3D', 6, { line: 4 }),
  );
}

/** A strap to hold on to; origin at the rail. */
function strap(): Drawing {
  // The ring's centre is at 66 with radius 21, so its top at 45 meets the end of the band at 44.
  // Change the band's length and the ring must move with it.
  return stack(rod('M0,0v44', '#FFF6E6', 5, { line: 4 }), rod(ellipse(0, 66, 21), '#FFCB3D', 7));
}

/** Inside a city bus: windows, seats, poles, straps. */
const bus: Plan = {
  wall: '#FFE08A',
  floor: '#A9B4CE',
  accent: '#3FA7E0',
  // `floor` is renamed to `rubber` because the imported `floor` function is called below.
  draw: ({ frame, wall: paint, floor: rubber, accent }) => {
    // Each entry is x, y, width, height and corner radius. The list is used twice, for drawing the
    // windows and as the plan's `panes`, so both speak of the same glass. `pane` reads just x and
    // width and repeats -392, 190 and 24 itself, so a change to those belongs in both places. The
    // last window is narrower and ends at 770, clear of the pole at 790 and the door at 810.
    const panes = [
      [40, -392, 250, 190, 24],
      [330, -392, 250, 190, 24],
      [620, -392, 150, 190, 24],
    ] as const;
    // The passing view is placed at the lower left corner of the glass, y -202 (-392 + 190). The
    // grey frame is drawn last, on an outline 8 larger on every side: for the first window it runs
    // from x 32 to 298. Being 10 wide, it covers 3 to 13 beyond the glass and leaves the inner ink
    // line free.
    const pane = ([x, , width]: (typeof panes)[number]) => {
      const shape = roundRect(x, -392, width, 190, 24);
      return stack(
        line(shape, INK, 25),
        cel(shape, skyNow().low, {
          line: 0,
          shift: [0, 0],
          inside: stack(at(passing(width, 190), x, -202), glint(x, -392, width, 190)),
        }),
        line(shape, INK, 5),
        line(roundRect(x - 8, -400, width + 16, 206, 30), '#6E7FA8', 10),
      );
    };
    // Height -436 is shared with the top of the poles, and the straps hang from -434, within the
    // rail's thickness. Move them together.
    const rail = path`M0,-436h${WIDTH}`;
    // Ends at y 34, below the wall's foot at 0, so the pole stands out on the floor. The one at
    // 200 fits the gap between the first two seats, which end at 180 and begin at 220.
    const pole = (x: number) => rod(path`M${x},-436V34`, '#FFCB3D', 9);
    // The back is painted in order: wall colour, then ceiling and lower panel over it, then
    // windows, floor and door. The door comes last so that it covers the panel and the line at y
    // 0. Seats stand at y 44 with the cushion's top at -74, which is -30 in the picture, so things
    // on them are put at -26, slightly sunk in.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, paint),
        fill(path`M0,${-frame.up}h${WIDTH}V-450h${-WIDTH}z`, '#FFF6E6'),
        line(path`M0,-450h${WIDTH}`, shade(paint, 0.3), 4),
        fill(path`M0,-150h${WIDTH}v150h${-WIDTH}z`, light(accent, 0.25)),
        line(path`M0,-150h${WIDTH}`, INK, 5),
        panes.map(pane),
        floor(frame, rubber, 'carpet', false),
        line(path`M0,0h${WIDTH}`, INK, 5),
        cel(roundRect(810, -400, 170, 402, 16), STEEL, {
          inside: stack(
            fill(roundRect(828, -380, 62, 330, 10), '#BFEBFF'),
            fill(roundRect(900, -380, 62, 330, 10), '#BFEBFF'),
            line('M895,-396V2', INK, 5),
            glint(828, -380, 134, 330),
          ),
        }),
      ],
      furniture: {
        seatLeft: at(busSeat(accent), 110, 44),
        seatMiddle: at(busSeat(accent), 290, 44),
        seatRight: at(busSeat(accent), 470, 44),
        seatDoor: at(busSeat(C.orange), 660, 44),
        rail: stack(
          rod(rail, STEEL, 8),
          [90, 210, 330, 450, 570, 690].map((x) => at(strap(), x, -434)),
        ),
        poles: stack(pole(200), pole(790)),
      },
      things: {
        bell: hung('bell', 40, 604, -366, { line: 3.5 }),
        handbag: onTop('handbag', 58, 110, -26),
        rooster: onTop('rooster', 78, 290, -26),
        fish: onTop('tropical-fish', 50, 436, -26),
        melon: onTop('watermelon', 58, 500, -26),
        monkey: hung('monkey', 88, 452, -340),
        banana: hung('banana', 44, 508, -360, { turn: 30 }),
        noSmoking: hung('no-smoking', 52, 606, -176),
        umbrella: onFloor('closed-umbrella', 104, 570, 62, { turn: 12 }),
        dog: onFloor('dog', 84, 720, 96),
        suitcase: onFloor('luggage', 106, 876, 86),
        ticket: onFloor('ticket', 46, 390, 116, { turn: 12 }),
        phone: onFloor('mobile-phone', 44, 230, 116, { turn: 70 }),
        milk: onFloor('bubble-tea', 56, 60, 112),
        skateboard: onFloor('skateboard', 84, 150, 190),
        basket: onFloor('basket', 84, 930, 190),
        cabbage: onTop('leafy-green', 54, 930, 138),
        tortoise: onFloor('turtle', 76, 560, 206),
        headphones: onFloor('headphone', 56, 330, 214),
        newspaper: onFloor('newspaper', 58, 680, 232, { turn: -8 }),
        wallet: onFloor('purse', 48, 460, 238),
        ball: onFloor('basketball', 58, 800, 236),
        sock: onFloor('socks', 48, 60, 238),
      },
      panes,
      lights: [at(glow(160, '#FFF3B0'), 300, -440), at(glow(160, '#FFF3B0'), 700, -440)],
    };
  },
};

/** The back row of the bus, five seats and the window of the past; people sit on it at y 500. */
const backRow: Plan = {
  wall: '#FFE08A',
  floor: '#A9B4CE',
  accent: '#3FA7E0',
  // The side walls, seats and rails mirror around x 500, so a change on one side needs its twin on
  // the other.
  draw: ({ frame, wall: paint, floor: rubber, accent }) => {
    // Draws a side wall from the picture's edge `x` to its far end `to`; swapping left for right
    // needs no other code. The lower edge slants from y -40 at the far end to below the frame at
    // the near one, which gives depth. The extra 10 pushes the outer outline out of sight.
    const side = (x: number, to: number) =>
      cel(path`M${x},${-frame.up - 10}H${to}V-40L${x},${frame.down + 10}z`, light(paint, 0.35), { shift: [0, 0] });
    // Upright, unlike the rail in `bus`, and reaching y 190, well in front of the seats at 60.
    const rail = (x: number) => rod(path`M${x},${-frame.up}V190`, '#FFCB3D');
    // Counts from 0, with seat 2 in the middle: i = 0 gives 500 - 276 = 224 and i = 4 gives 776.
    // The step of 138 is just under the cushion's 140, so neighbours overlap by 2 and read as one
    // bench. The cushion's top is at 60 - 60 = 0, the height people sit at.
    const seat = (i: number) =>
      at(
        stack(
          cel(roundRect(-66, -190, 132, 150, 26), accent, {
            inside: line('M-44,-150h88M-44,-126h88', light(accent, 0.5), 6),
          }),
          cel(roundRect(-70, -60, 140, 52, 18), light(accent, 0.16)),
        ),
        500 + (i - 2) * 138,
        60,
      );
    // Keys count from 1, so `seat3` is the middle one. The `panes` entry is worked out by hand
    // from the window: 500 - 560 / 2 = 220 and -300 - 190 / 2 = -395. Resize or move the window
    // and it must be worked out again. Things on the seats use the seats' x values and y 8, a
    // little below the cushion's top.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, paint),
        floor(frame, rubber, 'carpet', false),
        side(-10, 140),
        side(1010, 860),
        line('M140,0H860', INK, 5),
      ],
      fixed: { window: at(F.carriageWindow({ width: 560, height: 190, frame: '#6E7FA8' }), 500, -300) },
      furniture: {
        ...Object.fromEntries([0, 1, 2, 3, 4].map((i) => [`seat${i + 1}`, seat(i)])),
        rails: stack(rail(190), rail(810)),
      },
      things: {
        stop: at(F.poster('后排 不许吵', { width: 180, height: 44, colour: C.teal }), 500, -446),
        cat: onTop('cat', 72, 362, 8),
        melon: onTop('watermelon', 56, 638, 8),
        ghost: onTop('ghost', 62, 776, 8),
        bag: onTop('handbag', 52, 224, 8),
        hen: onTop('chicken', 66, 500, 8),
        umbrella: onFloor('closed-umbrella', 96, 860, 120, { turn: 8 }),
        skateboard: onFloor('skateboard', 84, 380, 150),
        ticket: onFloor('ticket', 44, 520, 130, { turn: 12 }),
        shoe: onFloor('running-shoe', 48, 640, 140),
        suitcase: onFloor('luggage', 96, 110, 150),
        fish: onFloor('bucket', 70, 920, 190),
        ball: onFloor('basketball', 52, 280, 200),
        sock: onFloor('socks', 46, 460, 210),
        banana: onFloor('banana', 44, 580, 216),
        phone: onFloor('mobile-phone', 38, 700, 206, { turn: 70 }),
        newspaper: onFloor('newspaper', 52, 180, 236),
        mouse: onFloor('mouse', 44, 760, 240),
        wallet: onFloor('purse', 44, 380, 246),
        duck: onFloor('duck', 50, 60, 240),
        bell: hung('bell', 44, 70, -300),
      },
      panes: [[220, -395, 560, 190, 34]],
      lights: [at(glow(330, '#FFF3D0'), 500, -430)],
    };
  },
};

/**
 * The keys are the public names: `bus` takes its key from the constant, so renaming that constant
 * renames the plan, while 'bus.back' is written out and stays.
 */
export default { bus, 'bus.back': backRow };
