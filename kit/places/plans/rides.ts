/** Places that move: a bus, the inside of a car. */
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
  path,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { glint, knob, STEEL } from '../furniture/parts.ts';
import { heavens, skyline, tree } from '../outdoors.ts';
import { setting } from '../setting.ts';
import { floor, WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { landscape } from '../views.ts';
import { falling, fogBanks, underSnow } from '../weather.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** What passes outside, from x 0 to `width`, standing on y 0. */
function passing(width: number, height: number): Drawing {
  // Read at each call, so the view follows the sky of the moment.
  const { high, low, town } = skyNow();
  // Painted from far to near: sky, heavens, town or landscape, a strip of ground, then falling
  // weather and fog over the lot. Town and landscape stand 14 above the lower edge and the strip
  // is 26 high, so it covers their feet. The parts placed at `-height` are measured from the top
  // edge.
  return stack(
    fill(path`M0,${-height}h${width}v${height}h${-width}z`, gradient([high, low])),
    at(heavens(width, height, 0.6), 0, -height),
    setting().view === 'town' ? at(skyline(width, town, 2, 0.9), 0, -14) : at(landscape(width), 0, -14),
    fill(path`M0,-26h${width}v26h${-width}z`, underSnow('#8FC97A')),
    at(falling(width, height, 0.7), 0, -height),
    at(fogBanks(width, height, 0.8), 0, -height),
  );
}

/** A seat for two, from the front. */
function busSeat(colour: string): Drawing {
  // Two lines across the backrest, passed as `inside` so that they belong to that shape.
  const stripe = line('M-52,-150h104M-52,-126h104', light(colour, 0.5), 6);
  // Feet stand on y 0. The cushion, from -74 to -28, comes after the backrest and overlaps its
  // lower end at -58. The handle is drawn twice along one path, 14 wide in ink and 6 wide in
  // yellow, which leaves a dark rim of 4 on either side; the ink has to come first.
  return stack(
    cel(roundRect(-48, -34, 20, 34, 4), '#7E86A8', { line: 4 }),
    cel(roundRect(28, -34, 20, 34, 4), '#7E86A8', { line: 4 }),
    cel(roundRect(-66, -188, 132, 130, 26), colour, { inside: stripe }),
    cel(roundRect(-70, -74, 140, 46, 18), light(colour, 0.16)),
    line('M-60,-184q60,-22 120,0', INK, 14),
    line('M-60,-184q60,-22 120,0', '#FFCB3D', 6),
  );
}

/** A strap to hold on to; origin at the rail. */
function strap(): Drawing {
  // The ring's centre is at 66 and its radius 21, so it begins at 45, just below the end of the 44
  // long band. Each part has its ink underneath and its colour on top.
  return stack(
    line('M0,0v44', INK, 13),
    line('M0,0v44', '#FFF6E6', 5),
    line(ellipse(0, 66, 21), INK, 16),
    line(ellipse(0, 66, 21), '#FFCB3D', 7),
  );
}

/** Inside a city bus: windows, seats, poles, straps. */
export const bus: Plan = {
  wall: '#FFE08A',
  floor: '#A9B4CE',
  accent: '#3FA7E0',
  // The glass is described once in `panes` and used twice: to draw the windows and, returned under
  // the same name, to tell the caller where they are.
  draw: ({ frame, wall: paint, floor: rubber, accent }) => {
    // Each entry is x, y, width, height and corner radius. `as const` makes them tuples of known
    // length, which `pane` needs for its parameter type.
    const panes = [
      [40, -392, 250, 190, 24],
      [330, -392, 250, 190, 24],
      [620, -392, 150, 190, 24],
    ] as const;
    // Takes x and width from the entry; top, height and radius are written out again inside. A
    // change to -392, 190 or 24 in the list has to be repeated here.
    const pane = ([x, , width]: (typeof panes)[number]) => {
      const shape = roundRect(x, -392, width, 190, 24);
      // The broad ink line goes down first, then the glass with the view, then the thin outline
      // and the frame, 8 units larger on each side. `passing` stands on its own y 0, so it is
      // moved to -202, the pane's lower edge: -392 plus 190.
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
    // Kept as a path because it is stroked twice, ink under steel. The straps hang from -434,
    // within its thickness.
    const rail = path`M0,-436h${WIDTH}`;
    // Runs from the rail at -436 down to 34, past the floor line at 0, so the foot stands on the
    // floor and not against the wall.
    const pole = (x: number) => stack(line(path`M${x},-436V34`, INK, 18), line(path`M${x},-436V34`, '#FFCB3D', 9));
    // The ceiling reaches from `-frame.up` to a fixed -450, so a higher frame gives more ceiling
    // and leaves windows and rail where they are. Seats stand at 44 with cushions starting 74
    // higher, at -30, hence -26 for what sits on them. The pole at 200 is midway between the seats
    // at 110 and 290.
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
          line(rail, INK, 17),
          line(rail, STEEL, 8),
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

/** A car's front seat from ahead; its top lies 250 above the origin. */
function carSeat(colour: string): Drawing {
  const seam = line('M-44,-196V-40M44,-196V-40M-84,-110H84', shade(colour, 0.3), 4);
  // The two posts come first, so headrest and backrest cover their ends: 8 units stay visible
  // between -248 and -240. The cushion comes last and reaches from -46 to 64, below the origin.
  return stack(
    cel(roundRect(-10, -262, 8, 40, 3), STEEL, { line: 4 }),
    cel(roundRect(12, -262, 8, 40, 3), STEEL, { line: 4 }),
    cel(roundRect(-46, -310, 92, 62, 26), colour),
    cel('M-84,0C-104,-90 -96,-180 -70,-224Q-60,-240 -36,-240H36Q60,-240 70,-224C96,-180 104,-90 84,0z', colour, {
      inside: seam,
    }),
    cel(roundRect(-104, -46, 208, 110, 30), light(colour, 0.14)),
  );
}

/** Inside a car, seen from the windscreen: people sit in it facing the player. */
export const car: Plan = {
  wall: '#6E86B8',
  floor: '#59607E',
  accent: '#D9965A',
  draw: ({ frame, wall: paint, floor: mats, accent }) => {
    // Mirrored about x 500, for instance 300 and 700 or 244 and 756; move points in pairs.
    const rear =
      'M300,-340H700Q724,-340 730,-316L756,-196Q760,-172 736,-172H264Q240,-172 244,-196L270,-316Q276,-340 300,-340z';
    // Begins at x -20, outside the picture, so the window runs off the edge. The other side is
    // this shape flipped.
    const side = 'M-20,-344H176Q200,-344 196,-320L160,-150Q156,-130 136,-130H-20z';
    // Placed in room coordinates to lie behind the rear window: the scenery covers 190 to 810,
    // wider than the glass, and stands on -172, its lower edge.
    const road = stack(
      at(passing(620, 190), 190, -172),
      fill('M420,-190h160l90,40h-340z', '#8A86A8'),
      line('M500,-190v30', '#FFFFFF', 6),
    );
    // The scenery spans x -30 to 210 and y -350 to -120, a little more than the side window, so no
    // gap shows at its rim.
    const outside = stack(at(passing(240, 230), -30, -120), at(tree({ size: 0.7 }), 70, -120));
    // Ink 27 wide, then 17 of grey, leaves a dark edge of 5 around the frame; the glass goes on
    // top. Inside `draw` this name hides any global `window`.
    const window = (shape: string, view: Drawing) =>
      stack(
        line(shape, INK, 27),
        line(shape, '#4A5070', 17),
        cel(shape, skyNow().low, { line: 3, shift: [0, 0], inside: view }),
      );
    // The body colour from -104 down comes after the windows, the mats after the body. Front seats
    // stand at 126 with cushions from 80, which is why burger and drink are at 78. The dashboard
    // ends 30 below the frame, whatever its depth, so no floor shows beneath it.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up + frame.down}h${-WIDTH}z`, light(paint, 0.3)),
        fill(path`M0,${-frame.up}H${WIDTH}V-440Q500,-380 0,-440z`, '#F3EBDD'),
        line(path`M0,-440Q500,-380 ${WIDTH},-440`, shade(paint, 0.3), 4),
        window(side, outside),
        at(window(side, outside), WIDTH, 0, { flip: true }),
        window(rear, stack(road, glint(300, -340, 300, 170))),
        fill(path`M0,-104H${WIDTH}V${frame.down}H0z`, paint),
        line(path`M0,-104H${WIDTH}`, INK, 5),
        fill(path`M0,120h${WIDTH}v${frame.down}h${-WIDTH}z`, mats),
      ],
      furniture: {
        backSeat: stack(
          cel(roundRect(214, -196, 572, 230, 44), accent, {
            inside: line('M404,-190V30M596,-190V30', shade(accent, 0.3), 5),
          }),
          cel(roundRect(216, -40, 568, 104, 30), light(accent, 0.2)),
        ),
        seatLeft: at(carSeat(light(accent, 0.2)), 226, 126),
        seatRight: at(carSeat(light(accent, 0.2)), 774, 126),
        gear: stack(
          line('M500,120V40', INK, 19),
          line('M500,120V40', STEEL, 9),
          cel(ellipse(500, 30, 22), C.red),
          cel(roundRect(440, 96, 120, 60, 18), '#4A5070'),
        ),
      },
      things: {
        police: onTop('oncoming-police-car', 74, 470, -178),
        baby: at(F.poster('车上有宝宝', { width: 108, height: 42, colour: C.orange }), 672, -300),
        freshener: stack(line('M392,-420V-372', INK, 5), hung('evergreen-tree', 56, 392, -346)),
        dice: stack(
          line('M500,-410V-352', INK, 5),
          hung('game-die', 46, 480, -330, { turn: -12 }),
          hung('game-die', 46, 524, -322, { turn: 14 }),
        ),
        bear: onTop('teddy-bear', 82, 500, -14),
        melon: onTop('watermelon', 62, 414, -12),
        cactus: onTop('cactus', 74, 592, -12),
        squirrel: onTop('chipmunk', 72, 226, 84),
        burger: onTop('hamburger', 52, 726, 78),
        drink: onTop('cup-with-straw', 56, 800, 78),
        duck: onTop('duck', 54, 600, -178),
        parking: hung('ticket', 50, 330, -300, { turn: -10 }),
        glove: onTop('boxing-glove', 54, 300, 80),
        cat: onTop('cat', 78, 360, -178),
        shoe: hung('high-heeled-shoe', 52, 620, 160, { turn: 20 }),
        sock: hung('socks', 50, 360, 170),
        hat: onTop('top-hat', 56, 774, -184),
        phone: hung('mobile-phone', 44, 440, 190, { turn: 60 }),
        dog: onTop('poodle', 84, 668, -8),
        handbag: onTop('handbag', 58, 346, -10),
        sunglasses: hung('sunglasses', 58, 226, -152),
        penguin: hung('penguin', 60, 60, -182),
      },
      front: {
        dashboard: stack(
          cel(path`M-20,${frame.down + 30}V236Q220,196 500,200T1020,236V${frame.down + 30}z`, '#3F4664', {
            shift: [0, 10],
          }),
          cel(roundRect(420, 222, 160, 58, 12), '#59607E', { line: 4 }),
          knob(446, 250, C.orange),
          knob(554, 250, C.orange),
          fill(roundRect(468, 234, 64, 32, 5), '#8FDCFF'),
          line(ellipse(770, 300, 130, 88), INK, 35),
          line(ellipse(770, 300, 130, 88), '#6E7694', 24),
        ),
      },
    };
  },
};
