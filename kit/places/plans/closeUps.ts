/** Rooms from so near that one piece of furniture fills them: the sofa, the head of the bed, a wardrobe. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  INK,
  light,
  line,
  mix,
  path,
  roundRect,
  shade,
  stack,
  WALL,
  WOOD,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** The sofa alone. People sit on it at y 460; what was lost lies in its cracks. */
const sofa: Plan = {
  wall: WALL.mint,
  pattern: 'stripe',
  floor: WOOD.floor,
  accent: '#4FB6C9',
  // The sofa is 840 wide around x 500 and so reaches from 80 to 920. The two cushions lie 286 to
  // either side of its middle, at 214 and 786. The loose things have fixed heights chosen for this
  // sofa, about -14 to 20 on the seat, -64 on the arms and around -200 along the back, so they
  // have to move with it. The glow at x 62 belongs to the floor lamp and shares its x.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: { picture: at(F.picture('sunflower', { width: 190, height: 130 }), 500, -400) },
    furniture: {
      lamp: at(F.floorLamp({ on: lampsBurn() }), 62, 60),
      sofa: at(F.sofa({ width: 840, colour: accent }), 500, 222),
      cushionLeft: at(F.cushion(120, C.yellow, -12), 214, -90),
      cushionRight: at(F.cushion(120, C.pink, 10), 786, -90),
    },
    things: {
      cat: onTop('cat', 92, 860, -64),
      remote: onTop('mobile-phone', 46, 330, 0, { turn: 70 }),
      popcorn: onTop('popcorn', 66, 640, -14),
      coin: hung('coin', 40, 498, -2),
      sock: hung('socks', 56, 420, 2, { turn: 20 }),
      key: hung('key', 46, 576, 4, { turn: 30 }),
      mouse: onTop('mouse', 52, 140, -64),
      crumbs: hung('cookie', 40, 700, 20),
      knitting: onTop('yarn', 56, 260, -12),
      newspaper: onTop('newspaper', 62, 716, -14, { turn: 10 }),
      fish: onFloor('fish', 52, 350, 244),
      slipper: onFloor('thong-sandal', 56, 200, 252),
      slipperRight: onFloor('thong-sandal', 56, 620, 256, { flip: true }),
      ball: onFloor('soccer-ball', 58, 900, 250),
      glasses: hung('glasses', 50, 560, -140),
      bear: onTop('teddy-bear', 74, 400, -200),
      bird: onTop('parrot', 70, 620, -206),
      clock: at(F.clock({ size: 76 }), 790, -400),
      plant: onFloor('potted-plant', 140, 952, 110),
      book: onTop('open-book', 58, 490, -200),
      bone: onFloor('bone', 48, 480, 254),
      hanger: hung('balloon', 80, 240, -380),
      tea: onFloor('hot-beverage', 46, 760, 256),
      hat: onTop('top-hat', 58, 300, -196),
      spider: hung('spider', 44, 950, -300),
    },
    lights: [at(glow(190), 62, -170)],
  }),
};

/** The head of the bed from its foot: `count` pillows, and a 'cover' before everybody. Heads lie right with feet at y 840. */
const bed: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: '#7C9CE8',
  // The bed is spread over several layers: headboard and sheet are painted last in `back`, pillows
  // are furniture, the cover lies in `front`, and what rests on top of the cover is in `near`.
  // `count` changes the pillows alone.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, count = 2 }) => {
    // Room for one sleeper: the 800 between x 100 and 900, inside the sheet that runs from 76 to
    // 924. Two get 400 each.
    const step = 800 / count;
    // Drawn around its own middle, then put in the middle of its share: with two, at 300 and 700.
    // Corners stay 22 short of the share's edge and the sides bulge by 9, so neighbours keep 26
    // between them. All widths hang on `step`, the height does not, so more pillows get narrower
    // but never lower.
    const pillow = (i: number) =>
      at(
        cel(
          path`M${-step / 2 + 22},-62Q0,-86 ${step / 2 - 22},-62Q${step / 2 - 4},0 ${step / 2 - 22},66Q0,84 ${-step / 2 + 22},66Q${-step / 2 + 4},0 ${-step / 2 + 22},-62z`,
          '#FFFDF8',
          {
            shade: '#D9D3EC',
            inside: line(path`M${-step * 0.2},30q${step * 0.2},-16 ${step * 0.4},0`, '#E3DDF0', 6),
          },
        ),
        100 + (i + 0.5) * step,
        -12,
      );
    // Scattered by multiplying and taking the remainder, not by chance, so the pattern is the same
    // at every drawing: dot 1 lies at 353,231 and dot 4 at 282,184. They are joined into one path,
    // so a single fill gives them one even opacity.
    const dots = Array.from({ length: 16 }, (_, i) => ellipse(90 + ((i * 263) % 860), 160 + ((i * 71) % 130), 11)).join(
      '',
    );
    // Headboard and sheet run down to `frame.down`, so they still reach the lower edge when the
    // frame grows. The cover goes 20 further and 10 past either side, which keeps its outline
    // there out of the picture.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, boards),
        cel(
          path`M60,${frame.down}V-170Q60,-230 120,-230Q500,-290 880,-230Q940,-230 940,-170V${frame.down}z`,
          WOOD.rail,
          {
            inside: line('M110,200V-166Q500,-250 890,-166V200', shade(WOOD.rail, 0.26), 7),
          },
        ),
        fill(path`M76,-40H924V${frame.down}H76z`, '#FFF9EE'),
      ],
      furniture: Object.fromEntries(Array.from({ length: count }, (_, i) => [`pillow${i + 1}`, pillow(i)])),
      things: {
        clock: hung('alarm-clock', 62, 966, -90),
        lamp: at(F.picture('crescent-moon', { width: 110, height: 96, frame: '#8E9BD0', paper: '#6C5FB8' }), 500, -380),
        bear: onTop('teddy-bear', 74, 500, 40),
        moth: hung('butterfly', 48, 690, -340),
        feather: hung('feather', 44, 330, -130),
        mosquito: hung('mosquito', 50, 300, -350),
        cat: onTop('cat', 84, 820, -240),
        sheep: hung('ewe', 70, 170, -400),
        sheepFar: hung('ewe', 56, 270, -440),
        phone: hung('mobile-phone', 42, 640, 70, { turn: 60 }),
        sock: hung('socks', 48, 150, 80),
        book: hung('open-book', 60, 380, 76, { turn: -10 }),
        earplug: hung('headphone', 54, 40, -90),
        glass: hung('glass-of-milk', 48, 30, 20),
        spider: hung('spider', 46, 880, -400),
        dream: hung('thought-balloon', 90, 780, -380),
        biscuit: hung('cookie', 42, 560, 86),
        mouse: onTop('mouse', 48, 220, -214),
      },
      front: {
        cover: stack(
          cel(path`M-10,104Q250,66 500,96T1010,100V${frame.down + 20}H-10z`, accent, {
            shift: [0, -10],
            inside: stack(
              fill(dots, '#FFFFFF', { opacity: 0.35 }),
              fill('M-10,90Q250,56 500,84T1010,86V140Q750,120 500,138T-10,146z', light(accent, 0.62)),
            ),
          }),
          line('M-6,148Q250,112 500,140T1006,142', shade(accent, 0.3), 5),
        ),
      },
      near: {
        foot: onTop('foot', 60, 610, 236),
        footRight: onTop('foot', 60, 690, 240, { flip: true }),
        ball: onTop('yarn', 50, 300, 232),
        letter: hung('love-letter', 50, 440, 200, { turn: -8 }),
        remote: hung('video-game', 58, 860, 210, { turn: 10 }),
        banana: hung('banana', 48, 120, 214),
      },
      lights: [at(glow(330, '#FFD9A0'), 500, -180)],
    };
  },
};

/** A wardrobe that fills the room; its 'doors' are shut, `ajar` by a hand's breadth, or open, before whoever stands among the coats. */
const wardrobe: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: '#8E9BD0',
  // Hollow and coats are furniture while the doors are in `front`, so whoever stands in the
  // wardrobe comes between them.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => {
    // Outer edges of the case. The doors meet at a literal 500, which is the middle of 190 and
    // 810, so shift both sides evenly. Suitcase, hat and cat lie at -462, right above `top`, and
    // must follow it.
    const [top, foot, left, right] = [-460, 150, 190, 810];
    // How far each door has drawn back from the middle; the opening is twice that, 92 when ajar
    // and 540 when open. A further state needs its entry here, or the coordinates become NaN.
    const gap = { shut: 0, ajar: 46, open: 270 }[leaf('doors', 'ajar')];
    const door = (side: 1 | -1) => {
      // `a` is the free edge, which moves with the gap, and `b` the hinge, which stays 14 inside
      // the case. Ajar, the left door runs from 454 to 204, the right one from 546 to 796.
      const [a, b] = [500 + side * gap, side < 0 ? left + 14 : right - 14];
      // Lengthens the free edge at top and bottom, so the door seems to turn towards us: 18.4 when
      // ajar, capped at 22 when open, none when shut.
      const slant = gap ? Math.min(22, gap * 0.4) : 0;
      // The left door has `a` to the right of `b`, hence the absolute value: 296 shut, 250 ajar,
      // 26 open.
      const width = Math.abs(b - a);
      // Rectangles are drawn from their left edge, which is the hinge on the left door and the
      // free edge on the right one.
      const inner = side < 0 ? b + 26 : a + 26;
      // The panels are 52 narrower than the door, so an open one of 26 would give them a negative
      // width; below 90 they are left out.
      return stack(
        cel(path`M${a},${top + 34 - slant}L${b},${top + 34}V${foot - 24}L${a},${foot - 24 + slant}z`, accent, {
          shift: [-6, -4],
        }),
        width > 90 &&
          line(
            roundRect(inner, top + 66, width - 52, 250, 12) + roundRect(inner, top + 344, width - 52, 190, 12),
            shade(accent, 0.32),
            5,
          ),
        cel(ellipse(a + side * 24, -120, 11), '#FFD95E'),
      );
    };
    const coats = [C.red, '#5B7FD0', '#7CCB8E', '#E9E2F5', C.purple, C.yellow, '#8E5A4A'].map((tint, i) => {
      // A coat is 84 wide, just the step between two, so neighbours touch. Seven reach from 204 to
      // 792; an eighth would hang at 834, outside the case.
      const x = 246 + i * 84;
      // Uneven but the same each time: 210, 263, 226 and so on, always below 300.
      const length = 210 + ((i * 53) % 90);
      // The hook goes first, so that the shoulders cover its lower end.
      return stack(
        line(path`M${x},${top + 66}v24`, INK, 5),
        cel(path`M${x - 10},${top + 88}h20l32,24v${length}h-84v${-length}z`, tint, {
          inside: line(path`M${x},${top + 110}v${length}`, shade(tint, 0.3), 5),
        }),
      );
    });
    // The rail is drawn twice, a light line of 8 over an ink line of 17, which leaves a dark rim
    // on both sides.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      furniture: {
        hollow: stack(
          cel(roundRect(left, top, right - left, foot - top, 16), accent),
          cel(roundRect(left + 18, top + 34, right - left - 36, foot - top - 60, 8), mix(accent, '#2B2357', 0.62), {
            line: 4,
            shift: [0, 20],
          }),
          line(path`M${left + 20},${top + 66}H${right - 20}`, INK, 17),
          line(path`M${left + 20},${top + 66}H${right - 20}`, '#C9D3E2', 8),
        ),
        coats: stack(coats),
      },
      things: {
        shoes: onTop('high-heeled-shoe', 62, 300, 120),
        boot: onTop('womans-boot', 74, 700, 120),
        box: at(F.carton({ width: 120, height: 70 }), 620, 122),
        eyes: hung('eyes', 62, 500, -110),
        suitcase: onTop('luggage', 92, 320, -462),
        hat: onTop('top-hat', 70, 640, -462),
        cat: onTop('cat', 80, 740, -462),
        umbrella: onFloor('closed-umbrella', 130, 90, 120, { turn: 10 }),
        mirror: at(F.tallMirror({ height: 300 }), 912, 110),
        slippers: onFloor('thong-sandal', 58, 350, 214),
        sock: onFloor('socks', 52, 560, 222),
        dress: hung('dress', 100, 96, -220),
        bear: onFloor('teddy-bear', 80, 110, 216),
        phone: onFloor('mobile-phone', 44, 460, 236, { turn: 70 }),
        tie: hung('necktie', 62, 900, -330),
        letter: onFloor('love-letter', 54, 660, 230, { turn: -8 }),
        rose: onFloor('rose', 54, 760, 236, { turn: 80 }),
        moth: hung('butterfly', 50, 130, -380),
        key: onFloor('key', 44, 250, 236),
        mothball: onFloor('pill', 42, 840, 220),
        vacuum: onFloor('broom', 150, 160, 90, { turn: 8 }),
        ring: onFloor('ring', 40, 920, 236),
      },
      front: { doors: stack(door(-1), door(1)) },
      lights: [at(glow(250), 500, -400)],
    };
  },
};

/**
 * Exported by name, so importers have to ask for `closeUps` itself. The part before the dot is the
 * room that the close-up belongs to.
 */
export const closeUps = {
  'livingRoom.sofa': sofa,
  'bedroom.bed': bed,
  'bedroom.wardrobe': wardrobe,
};
