/** Places for guests: a wedding hall, the corridor of a hotel. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  line,
  path,
  prop,
  roundRect,
  stack,
  WALL,
  WOOD,
  words,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** A carpet that runs from the wall toward the viewer, with a golden edge. */
export function runner(width: number, down: number, colour: string, x = 500): Drawing {
  // How much wider the carpet is at its near end, with the vanishing point 330 above the foot of
  // the wall. With `down` 330 the factor is 2, so a carpet 210 wide at the wall ends 420 wide;
  // with `down` 0 it stays 1.
  const far = (330 + down) / 330;
  // Both ends are measured from the middle line, so the carpet stays symmetric about `x`: 210 wide
  // at 500 runs from 395 to 605 at the wall.
  const half = width / 2;
  // The inset of 10 is scaled along with the half width, so the golden lines keep to the same
  // perspective as the carpet's sides. For width 210 and factor 2 the left line goes from 405 to
  // 310, while the carpet's edge goes from 395 to 290.
  const edge = path`M${x - half + 10},0L${x - (half - 10) * far},${down}M${x + half - 10},0L${x + (half - 10) * far},${down}`;
  // The gradient goes on last so that it darkens the golden edge as well as the cloth near the
  // wall. It is 70 deep and spreads by a fixed 30 on each side, whatever the carpet's width.
  return stack(
    fill(path`M${x - half},0h${width}L${x + half * far},${down}H${x - half * far}z`, colour),
    line(edge, '#FFD95E', 8),
    fill(
      path`M${x - half},0h${width}l30,70h${-width - 60}z`,
      gradient([
        ['#5A2A78', 0.28],
        ['#5A2A78', 0],
      ]),
    ),
  );
}

/** A flower arch over the bridal pair, 300 wide. */
function flowerArch(): Drawing {
  // One outline serves both strokes below. The legs rise straight to y -230, and the curve tops
  // out at about -358, well short of its control points at -400.
  const arch = 'M-150,0V-230C-150,-400 150,-400 150,-230V0';
  // Set by hand along the curve, from the left foot over the top to the right foot, so a change to
  // `arch` needs new places. The order matters too: the index picks each flower's kind, size and
  // turn, and an inserted place changes all those after it.
  const places = [
    [-150, -40],
    [-152, -110],
    [-150, -180],
    [-148, -248],
    [-122, -306],
    [-72, -344],
    [0, -360],
    [72, -344],
    [122, -306],
    [148, -248],
    [150, -180],
    [152, -110],
    [150, -40],
  ];
  // The dark stroke of 34 under the white one of 25 leaves an outline of 4.5 on each side. Kinds
  // repeat every three places, with the hibiscus larger: place 4 gives 4 % 3 = 1, a cherry blossom
  // of size 54 turned by 160. The zero defaults never apply, as every place has two numbers.
  return stack(
    line(arch, INK, 34),
    line(arch, '#FFFDFF', 25),
    places.map(([x = 0, y = 0], i) =>
      at(
        prop(i % 3 === 0 ? 'hibiscus' : i % 3 === 1 ? 'cherry-blossom' : 'white-flower', i % 3 ? 54 : 64, {
          line: 3.5,
          turn: i * 40,
        }),
        x,
        y,
      ),
    ),
  );
}

/** A wedding hall with an arch, a red carpet and rows of chairs. */
export const wedding: Plan = {
  wall: WALL.rose,
  pattern: 'diamond',
  floor: '#F3DCCB',
  accent: '#F0566E',
  // The runner starts at the foot of the wall and has to follow the floor, or the tiles would
  // cover it. Heights of things depend on the furniture: the cake table stands at 60 and is 112
  // high, so its top is near -52 and the cake and glasses sit at -56; the gift table gives 58 - 96
  // = -38, and its gifts sit at -40. The cat shares x 232 with the left chair. Move a piece of
  // furniture and what rests on it must be moved by hand.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [
      wall(frame, colour, pattern),
      floor(frame, tiles, 'tile'),
      at(F.bunting(520, 46, [C.pink, '#FFFFFF', C.yellow]), 250, -470),
      at(F.bunting(520, 46, [C.pink, '#FFFFFF', C.yellow]), 750, -470),
      runner(210, frame.down, accent),
    ],
    furniture: {
      arch: at(flowerArch(), 500, 10),
      heart: hung('red-heart', 74, 500, -300),
      cakeTable: at(F.table({ width: 180, height: 112, cloth: '#FFFFFF' }), 838, 60),
      cake: onTop('birthday-cake', 96, 838, -56),
      giftTable: at(F.table({ width: 190, height: 96, cloth: C.pink }), 150, 58),
      flowersLeft: onFloor('bouquet', 104, 300, 64),
      flowersRight: onFloor('bouquet', 104, 700, 64, { flip: true }),
      chairLeft: at(F.chair({ width: 78, colour: '#FFF6E8' }), 232, 182),
      chairRight: at(F.chair({ width: 78, colour: '#FFF6E8' }), 776, 182),
    },
    things: {
      joy: at(words('囍', 92, { colour: accent, line: 0 }), 232, -330),
      balloonLeft: hung('balloon', 96, 96, -330),
      balloonRight: hung('balloon', 96, 912, -320, { flip: true }),
      photo: at(
        F.picture('couple-with-heart', { width: 104, height: 104, frame: '#FFD27A', paper: '#FFE3EA' }),
        770,
        -330,
      ),
      gift: onTop('wrapped-gift', 66, 96, -40),
      ring: onTop('ring', 48, 156, -40),
      envelope: onTop('red-envelope', 46, 208, -40),
      glasses: onTop('clinking-glasses', 52, 764, -56),
      champagne: onTop('bottle-with-popping-cork', 66, 906, -56),
      dove: hung('dove', 58, 392, -424),
      violin: onFloor('violin', 106, 60, 112, { turn: 12 }),
      cat: onTop('cat', 66, 232, 102),
      plunger: onFloor('plunger', 74, 640, 66, { turn: 14 }),
      shoe: onFloor('running-shoe', 54, 392, 60),
      trex: onFloor('t-rex', 120, 930, 176, { flip: true }),
      banana: onFloor('banana', 48, 500, 214, { turn: 16 }),
      petals: stack(
        [
          [450, 70],
          [540, 110],
          [470, 160],
          [560, 236],
          [430, 240],
        ].map(([x = 0, y = 0], i) => at(fill(ellipse(0, 0, 9, 5), C.pink), x, y, { turn: i * 50 })),
      ),
      dog: onFloor('poodle', 98, 86, 222),
      doveRight: hung('dove', 54, 618, -430, { flip: true }),
      bouquet: onFloor('rose', 58, 346, 212, { turn: 80 }),
      popcorn: hung('popcorn', 50, 776, 84),
      confetti: onFloor('party-popper', 66, 668, 226),
    },
    lights: [at(glow(160), 500, -300)],
  }),
};

/** A hotel corridor with numbered doors: who lives where? */
export const corridor: Plan = {
  wall: '#F3DDC0',
  pattern: 'panel',
  floor: '#C86A72',
  accent: '#8E5A4A',
  // A door is drawn open for any answer from `leaf` other than 'shut', so a door with no state
  // also stands open. The names passed to `leaf` repeat the furniture keys and have to stay in
  // step with them.
  draw: ({ frame, wall: colour, pattern, floor: carpet, accent, leaf }) => {
    // Takes an absolute x, with the heights fixed. The glow goes underneath so that the shade
    // keeps its crisp edge; the shade narrows from 48 at y -306 to 28 at -352, and the bracket is
    // centred below it.
    const wallLamp = (x: number) =>
      stack(
        at(glow(84, '#FFF3B0'), x, -330),
        cel(path`M${x - 24},-306h48l-10,-46h-28z`, '#FFF3B0'),
        cel(roundRect(x - 7, -306, 14, 22, 4), WOOD.rail, { line: 4 }),
      );
    // The second golden line lies at y 420 in a frame deeper than 400 and at 250 otherwise;
    // exactly 400 still gives 250. The lamps' x values, 302 and 698, are repeated in `lights` and
    // must change together. The console stands at 40 and is 104 high, so the vase and telephone at
    // -66 rest on its top near -64.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, carpet, 'carpet'),
        line(path`M0,46h${WIDTH}M0,${frame.down > 400 ? 420 : 250}h${WIDTH}`, '#FFD95E', 6, { opacity: 0.8 }),
        [302, 698].map(wallLamp),
      ],
      furniture: {
        door301: at(
          F.door({ width: 152, height: 330, colour: accent, label: '301', open: leaf('door301') !== 'shut' }),
          150,
          2,
        ),
        door302: at(
          F.door({ width: 152, height: 330, colour: accent, label: '302', open: leaf('door302') !== 'shut' }),
          500,
          2,
        ),
        door303: at(
          F.door({ width: 152, height: 330, colour: accent, label: '303', open: leaf('door303') !== 'shut' }),
          850,
          2,
        ),
        plant: onFloor('potted-plant', 116, 306, 38),
        console: at(F.table({ width: 140, height: 104, colour: WOOD.table }), 690, 40),
        matLeft: at(F.mat('欢迎'), 150, 34),
        mat: at(F.mat('欢迎'), 500, 34),
        matRight: at(F.mat('欢迎'), 850, 34),
      },
      things: {
        exit: stack(
          cel(roundRect(420, -462, 160, 52, 10), C.green),
          at(words('安全出口', 28, { colour: '#FFFFFF' }), 500, -436),
        ),
        camera: hung('video-camera', 56, 300, -440),
        picture: at(F.picture('snow-capped-mountain', { width: 96, height: 80 }), 690, -212),
        vase: onTop('bouquet', 72, 664, -66),
        phone: onTop('telephone', 52, 730, -66),
        extinguisher: onFloor('fire-extinguisher', 84, 384, 36),
        shoes: onFloor('mans-shoe', 56, 96, 74),
        heels: onFloor('high-heeled-shoe', 54, 558, 76),
        sock: hung('socks', 48, 888, -140),
        suitcase: onFloor('luggage', 110, 258, 120),
        tray: onFloor('fork-and-knife-with-plate', 72, 790, 84),
        newspaper: onFloor('newspaper', 58, 442, 90, { turn: 8 }),
        cat: onFloor('cat', 84, 936, 112),
        trolley: onFloor('shopping-cart', 142, 84, 210),
        towels: onTop('roll-of-paper', 52, 84, 112),
        ghost: hung('ghost', 62, 612, -380),
        broom: onFloor('broom', 150, 176, 214, { turn: 12 }),
        bucket: onFloor('bucket', 72, 330, 226),
        key: onFloor('key', 46, 476, 214, { turn: 30 }),
        hedgehog: onFloor('hedgehog', 64, 790, 210),
        dog: onFloor('dog', 84, 930, 244, { flip: true }),
        note: hung('no-entry', 46, 150, -160, { line: 3.5 }),
        letter: onFloor('love-letter', 48, 640, 232, { turn: -12 }),
      },
      lights: [at(glow(150), 302, -330), at(glow(150), 698, -330)],
    };
  },
};
