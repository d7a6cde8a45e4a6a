/** A school yard with its running track. */

import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  stack,
  words,
} from '../../draw/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { meadow, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { WIDTH } from '../surfaces.ts';
import { GLASS, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { sky, TOWN } from './shared.ts';

/** A school yard: running track, flag pole, basketball hoop, the school behind. */
const schoolYard: Plan = {
  ...TOWN,
  floor: '#E5785F',
  accent: C.red,
  // The school and tree come before the meadow, so the grass is painted over their feet. Lane
  // lines lie 54, 66, 80, 104 and 120 apart, widening downwards to give depth. Each bends up by
  // half its control offset: the line at y 96 passes x 500 at y 85. The megaphone at y -26 stands
  // on the podium, whose top is at 64 - 86 = -22.
  draw: ({ frame, wall: colour, floor: track, accent, signs }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, skyNow().town, 2, 1), 0, -40),
      at(schoolHouse(colour, signs[0] ?? '三加一小学'), 500, 6),
      at(tree({ size: 1 }), 60, 10),
      meadow({ down: 60 }, '#8CD06A'),
      framed(
        stack(
          fill(path`M0,56h1000V${frame.down}H0z`, track),
          line(
            [96, 150, 216, 296, 400, 520].map((y) => path`M-10,${y}Q500,${y - 22} 1010,${y}`).join(''),
            '#FFF6E6',
            7,
          ),
        ),
        0,
        50,
        WIDTH,
        frame.down,
      ),
      sunshine({ up: 0, down: frame.down }, { from: 300, to: 800 }),
    ],
    furniture: {
      flag: at(flagPole(accent), 236, 54),
      hoop: at(hoop(), 860, 70),
      tree: at(tree({ size: 1.2, colour: '#58B85C' }), 940, 84),
      stand: at(podium(), 500, 64),
    },
    things: strewn({
      ball: ['basketball', 54, 780, 140],
      football: ['soccer-ball', 52, 330, 170],
      goal: ['goal-net', 120, 110, 84],
      rope: ['knot', 54, 420, 210],
      whistle: ['megaphone', 56, 500, -26],
      medal: ['sports-medal', 48, 590, 190],
      bag: ['school-backpack', 76, 690, 96],
      bag2: ['backpack', 72, 640, 92],
      shuttle: ['badminton', 56, 230, 196],
      shoe: ['running-shoe', 50, 480, 226],
      water: ['cup-with-straw', 50, 400, 92],
      stopwatch: ['stopwatch', 46, 560, 232],
      hedgehog: ['hedgehog', 54, 60, 206],
      turtle: ['turtle', 60, 170, 232],
      rabbit: ['rabbit', 66, 300, 236],
      book: ['open-book', 48, 720, 226],
      kite: ['kite', 74, 680, -380, 10],
      cat: ['cat', 70, 860, 210],
      cone: ['construction', 66, 920, 226],
      swing: ['playground-slide', 120, 350, 50],
      bird: ['bird', 40, 500, -322],
      snail: ['snail', 40, 640, 238],
    }),
  }),
};

/**
 * The origin is the middle of the ground line. The text gets a width of 190 on a board of 208,
 * which leaves 9 units on either side.
 */
function schoolHouse(colour: string, text: string): Drawing {
  // Eighteen windows in three rows, with the middle left open for the tower. The inner ones reach
  // to x 46 on either side, slightly under the tower's edge at 50. One lamp switch sets the glass
  // for all of them.
  const rows = [-250, -160, -70].flatMap((y) =>
    [-210, -140, -70, 70, 140, 210].map((x) =>
      cel(roundRect(x - 24, y, 48, 54, 5), GLASS[lampsBurn() ? 'evening' : 'day'], { line: 3.5 }),
    ),
  );
  // The tower must follow the windows to cover their inner edges, and the sign comes last because
  // it lies across tower and upper windows. The clock hands are fixed at three o'clock.
  return stack(
    cel('M-260,0V-276H260V0z', colour),
    rows,
    cel('M-50,0V-330L0,-366L50,-330V0z', light(colour, 0.3)),
    cel(ellipse(0, -300, 21), '#FFFFFF', { line: 4, inside: line('M0,-300v-13M0,-300h9', INK, 4) }),
    cel(roundRect(-32, -84, 64, 84, 6), '#B5713F'),
    at(
      stack(
        cel(roundRect(-104, -19, 208, 38, 6), C.red, { line: 4 }),
        words(text, 27, { colour: '#FFFFFF', width: 190 }),
      ),
      0,
      -214,
    ),
  );
}

/**
 * The origin is the foot of the pole.
 */
function flagPole(colour: string): Drawing {
  // Each `T` mirrors the control point before it: 50, -344 about 96, -322 gives 142, -300.
  // Changing one `Q` therefore bends the rest of that edge too. The base comes last to cover the
  // foot.
  return stack(
    rod('M0,0V-330', '#E3E8F3', 6, { line: 4 }),
    cel('M4,-326Q50,-344 96,-322T140,-320V-262Q100,-252 60,-266T4,-268z', colour),
    cel(roundRect(-30, -14, 60, 18, 4), '#C9C3D6'),
  );
}

/**
 * The origin is the foot of the pole, and the ring hangs 236 above it.
 */
function hoop(): Drawing {
  // The board hides the top 12 units of the pole. The ring follows the net to cover the upper ends
  // of its strings, which start at the ring's height.
  return stack(
    rod('M0,0V-230', '#7E8EC0', 9),
    cel(roundRect(-66, -310, 132, 92, 8), '#FFFFFF', { inside: line('M-24,-282h48v34h-48z', C.red, 5) }),
    line('M-30,-236L-20,-190M-10,-236L-6,-190M10,-236L6,-190M30,-236L20,-190', '#FFFFFF', 5),
    rod('M-32,-236h64', C.orange, 7, { line: 3 }),
  );
}

/**
 * The origin is the middle of the ground line.
 */
function podium(): Drawing {
  // One outline forms all three steps, with heights 46, 86 and 34 from left to right. The numerals
  // are placed by hand, so a changed step needs its numeral moved.
  return stack(
    cel('M-130,0V-46H-44V-86H44V-34H130V0z', '#F7F5FF'),
    at(words('1', 34), 0, -48),
    at(words('2', 26), -86, -22),
    at(words('3', 24), 86, -16),
  );
}

/**
 * As a shorthand property, this takes its key from the constant's name.
 */
export default { schoolYard };
