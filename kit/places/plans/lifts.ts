/** The lift of the old house, from outside and from inside. */
import { at, C, cel, fill, INK, line, path, roundRect, shade, stack, words } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** The lift doors, 'lift': shut, a gap, or open; `signs[0]` is the floor that the display shows. */
const lift: Plan = {
  wall: '#E9DEC8',
  pattern: 'panel',
  floor: '#C9A9A0',
  accent: '#D9604C',
  // The colours are renamed on the way in because `wall` and `floor` are also the imported
  // painters called in `back`; without the new names those calls would hit strings. Heights count
  // from the line where wall meets floor: negative goes up the wall, positive comes down the floor
  // towards the viewer. `leaf('lift')` asks for the state of the doors under the key that the
  // drawing has in `furniture`, so the two names belong together. The display falls back to '9½'
  // only when `signs[0]` is undefined or null; an empty string is passed on as it is.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, signs, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    furniture: {
      lift: at(F.liftDoors({ floor: signs[0] ?? '9½', leaf: leaf('lift') }), 500, 2),
      call: at(
        F.liftButtons(
          ['▲', '▼'].map((_, i) => (i ? '下' : '上')),
          ['上'],
          1,
        ),
        688,
        -176,
      ),
      stairsDoor: at(F.door({ width: 140, height: 320, colour: '#6FA08F', glass: true, label: '楼梯' }), 878, 2),
      letterBoxes: at(F.pigeonholes({ columns: 3, rows: 3, cell: [72, 62], colour: '#7FA3C9' }), 168, -110),
      plant: onFloor('potted-plant', 140, 318, 46),
      mat: at(F.mat('几楼', accent), 500, 40),
    },
    things: {
      load: at(F.poster('限载 8 人 或 1 头牛', { width: 196, height: 44, colour: accent }), 500, -452),
      notice: at(note(['电梯', '累了'], { width: 80, height: 84, turn: -5 }), 324, -300),
      mirror: at(F.mirror({ width: 84, height: 120 }), 774, -330),
      newspaper: onTop('newspaper', 46, 96, -126),
      letter: onTop('love-letter', 46, 168, -190),
      bird: onTop('hatching-chick', 42, 240, -254),
      ox: onFloor('ox', 150, 172, 130),
      suitcase: onFloor('luggage', 104, 690, 96),
      umbrella: onFloor('closed-umbrella', 104, 780, 80, { turn: 10 }),
      cat: onFloor('cat', 84, 300, 166),
      slippers: onFloor('thong-sandal', 52, 592, 84),
      pizza: onFloor('takeout-box', 56, 406, 86),
      balloon: hung('balloon', 76, 330, -430),
      chair: at(F.stool({ colour: C.teal }), 900, 160),
      radio: onTop('radio', 60, 900, 46),
      skate: onFloor('roller-skate', 60, 800, 206),
      book: onFloor('open-book', 58, 460, 206, { turn: 8 }),
      coin: onFloor('coin', 38, 566, 176),
      banana: onFloor('banana', 46, 646, 232, { turn: 20 }),
      mouse: onFloor('mouse', 46, 76, 226),
      hourglass: onFloor('hourglass-not-done', 56, 380, 236),
      fishbowl: onFloor('tropical-fish', 46, 236, 240),
      ladder: at(F.ladder({ height: 250, lean: 30 }), 38, 84),
      bell: onFloor('bell', 46, 720, 240),
      sock: onFloor('socks', 46, 940, 246),
    },
    lights: [at(glow(240, '#FFF0C0'), 500, -300)],
  }),
};

/** Standing in the lift: steel walls, a mirror behind everybody, far too many buttons. `signs[0]` is the floor; the doors are behind the viewer. */
const cabin: Plan = {
  wall: '#C9D3E2',
  floor: '#A98FA6',
  accent: '#D9604C',
  // The back wall is a plain fill from `-frame.up` down to 0 with three upright seams 190 apart,
  // and `wall()` is not used. In `back` the floor comes before the two side walls, because their
  // slanted feet reach down over its left and right edges. The line from x 130 to 870 comes last
  // and joins the inner edges of those walls.
  draw: ({ frame, wall: steel, floor: carpet, accent, signs }) => {
    // Read in pairs, the labels go down the building: 9 and 10, then 7 and 8, and so on to -1 and
    // 猫. The second list given to `F.liftButtons` below repeats two of these strings, so a renamed
    // label has to change in both places.
    const floors = ['9', '10', '7', '8', '5', '6', '3', '4', '1', '2', '-1', '猫'];
    // One side wall in perspective: `x` is its outer edge and `to` the inner edge where it meets
    // the back wall. The top is level, the inner edge ends at 0, and the foot slants from there to
    // `frame.down` at the outer edge. `side(-10, 130)` has its seam at (-10 + 130) / 2 = 60;
    // `side(WIDTH + 10, 870)` swaps the directions and so mirrors the shape.
    const side = (x: number, to: number) =>
      cel(path`M${x},${-frame.up}H${to}V0L${x},${frame.down}z`, shade(steel, 0.12), {
        line: 4,
        shift: [0, 0],
        inside: line(path`M${(x + to) / 2},${-frame.up}V${frame.down}`, shade(steel, 0.3), 4),
      });
    // One path for two strokes: the ink is 24 wide and the pale bar over it 14, which leaves an
    // outline of (24 - 14) / 2 = 5 on either side. The ink has to come first in the stack.
    const rail = 'M170,-150H830';
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, steel),
        fill(path`M150,-470h700v30h-700z`, '#FFFBE6'),
        [290, 480, 670].map((x) => line(path`M${x},-440V0`, shade(steel, 0.24), 4)),
        floor(frame, carpet, 'carpet', false),
        side(-10, 130),
        side(WIDTH + 10, 870),
        line('M130,0H870', INK, 5),
      ],
      fixed: {
        mirror: stack(
          cel(roundRect(250, -420, 500, 250, 12), '#DDEFF8', { shade: '#B4DCF0' }),
          F.glint(250, -420, 420, 250),
        ),
      },
      furniture: {
        rail: stack(line(rail, INK, 24), line(rail, '#F4F7FB', 14)),
        buttons: at(F.liftButtons(floors, ['9', '猫']), 66, -190),
        display: stack(
          cel(roundRect(438, -490, 124, 56, 12), '#3A3352'),
          at(words(signs[0] ?? '9½', 36, { colour: '#FF8B5C', width: 100 }), 500, -462),
        ),
        advert: at(F.picture('dumpling', { width: 120, height: 150, frame: accent, paper: '#FFF3D0' }), 932, -250),
      },
      things: {
        limit: at(F.poster('放屁 自重', { width: 128, height: 44, colour: accent, turn: -3 }), 320, -120),
        phone: hung('telephone-receiver', 50, 66, 10),
        print: hung('paw-prints', 60, 640, -230),
        heart: hung('heart-decoration', 46, 396, -300),
        goldfish: onFloor('tropical-fish', 50, 232, 70),
        dog: onFloor('dog', 96, 770, 76, { flip: true }),
        durian: onFloor('pineapple', 72, 330, 60),
        suitcase: onFloor('luggage', 108, 226, 172),
        bicycle: onFloor('bicycle', 170, 790, 206),
        umbrella: onFloor('closed-umbrella', 100, 700, 66, { turn: 10 }),
        pizza: onFloor('takeout-box', 54, 636, 74),
        balloon: hung('balloon', 80, 760, -380),
        chicken: onFloor('rooster', 84, 400, 112),
        cup: onFloor('cup-with-straw', 48, 486, 82),
        newspaper: onFloor('newspaper', 54, 560, 186, { turn: 10 }),
        sock: onFloor('socks', 48, 350, 216),
        key: onFloor('key', 42, 460, 226, { turn: 30 }),
        coin: onFloor('coin', 38, 540, 240),
        fly: hung('fly', 38, 540, -310),
        plunger: onFloor('plunger', 84, 140, 226),
        plant: onFloor('potted-plant', 104, 900, 150),
        shoe: onFloor('high-heeled-shoe', 52, 640, 236),
        mask: hung('goblin', 56, 700, -330),
        bag: onFloor('shopping-bags', 70, 900, 232),
        cheese: onFloor('cheese-wedge', 44, 290, 244),
      },
      lights: [at(glow(300, '#FFF6D6'), 500, -440)],
    };
  },
};

/**
 * Importers see these dotted keys, while the constants `lift` and `cabin` stay private to the
 * module. The export is a named one, so it has to be imported as `lifts`.
 */
export const lifts = {
  'stairs.lift': lift,
  'stairs.cabin': cabin,
};
