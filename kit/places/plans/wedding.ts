/** A wedding hall, and a hall to dance in. */
import { at, C, cel, type Drawing, ellipse, fill, prop, rod, stack, WALL, WOOD, words } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';
import { runner } from './shared.ts';

/** A flower arch over the bridal pair, 300 wide. */
function flowerArch(): Drawing {
  // The legs stand on y 0 at x -150 and 150. The curve does not reach its control points at -400:
  // its top is at about -357.
  const arch = 'M-150,0V-230C-150,-400 150,-400 150,-230V0';
  // The flowers are placed by hand along the curve, from the left foot over the top at 0, -360 to
  // the right foot, mirrored about x 0. They are not derived from the path, so a new shape of arch
  // needs new places.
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
  // The rod goes first so that the flowers cover it. The index picks the flower in turns of three,
  // the hibiscus being larger at 64; with 13 places it falls on both ends and on the top. A turn
  // of 40 degrees per place keeps equal flowers from looking alike. The zeros as defaults are for
  // the type checker, since each place has both numbers.
  return stack(
    rod(arch, '#FFFDFF', 25),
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
const wedding: Plan = {
  wall: WALL.rose,
  pattern: 'diamond',
  floor: '#F3DCCB',
  accent: '#F0566E',
  // Things on the tables follow from foot minus height. The cake table gives 60 - 112 = -52, and
  // cake, glasses and champagne stand at -56; the gift table gives 58 - 96 = -38, and its gifts
  // stand at -40. Whoever alters a table must shift what is on it. The heart and the glow share
  // the point 500, -300, so the light seems to come from the heart.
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

/** A hall to dance in: chandeliers, round tables along the walls, a floor that shines in the middle. */
const ballroom: Plan = {
  wall: WALL.rose,
  pattern: 'diamond',
  floor: '#E9C9A0',
  accent: '#C9568A',
  // The body is a block, not a bare object, because the helper below needs the accent that arrives
  // with this call.
  draw: ({ frame, wall: colour, pattern, floor: wood, accent }) => {
    // Both side tables come from here and differ only in place. At 150 and 850 they are equally
    // far from the middle, and a new accent changes both cloths together.
    const side = (x: number, y: number) =>
      at(F.roundTable({ width: 250, height: 86, cloth: accent, count: 4, dishes: [on('bouquet', 56)] }), x, y);
    // The pale ellipse is the shine on the floor, from x 170 to 830 and y 70 to 230; as part of
    // the back it lies under dancers and furniture. The chandelier hangs at -470 and its cord
    // takes up the rest of the height, so a room with an up of 600 gets a cord of 130. Violin and
    // saxophone are at -14, between the stage's rear edge at -34 and its front at 10.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, wood, 'check'),
        fill(ellipse(500, 150, 330, 80), '#FFFFFF', { opacity: 0.25 }),
      ],
      fixed: {
        window: at(F.window({ width: 130, height: 230, curtain: accent }), 190, -270),
        windowRight: at(F.window({ width: 130, height: 230, curtain: accent }), 810, -270),
        chandelier: at(F.chandelier({ cord: frame.up - 470 }), 500, -470),
      },
      furniture: {
        stage: cel('M330,-34H670L690,10H310z', WOOD.rail),
        piano: onFloor('musical-keyboard', 150, 500, 0),
        tableLeft: side(150, 90),
        tableRight: side(850, 90),
        ropes: at(F.bunting(330, 40, [accent, '#FFFFFF', '#FFD95E']), 500, -300),
      },
      things: {
        violin: onTop('violin', 74, 400, -14),
        saxophone: onTop('saxophone', 74, 610, -14),
        cat: onTop('cat', 70, 500, -96),
        cake: onFloor('birthday-cake', 92, 700, 90),
        glasses: onFloor('clinking-glasses', 50, 310, 96),
        balloon: hung('balloon', 74, 320, -380),
        balloonRight: hung('balloon', 74, 690, -380, { flip: true }),
        disco: hung('mirror-ball', 62, 640, -240),
        shoe: onFloor('high-heeled-shoe', 52, 440, 176),
        rose: onFloor('rose', 48, 560, 186, { turn: 80 }),
        banana: onFloor('banana', 42, 640, 156),
        mask: onFloor('performing-arts', 50, 360, 206),
        ring: onFloor('ring', 36, 500, 226),
        fan: onFloor('folding-hand-fan', 48, 740, 206),
        penguin: onFloor('penguin', 76, 250, 206),
        hat: onFloor('top-hat', 54, 150, 206),
        bow: onFloor('ribbon', 46, 600, 240),
        mouse: onFloor('mouse', 42, 420, 246),
        champagne: onFloor('bottle-with-popping-cork', 60, 870, 190),
        trex: onFloor('t-rex', 96, 936, 236),
        dog: onFloor('poodle', 76, 60, 236),
      },
      lights: [at(glow(420, '#FFE3B0'), 500, -360)],
    };
  },
};

/**
 * The first key is shorthand for the constant, so renaming wedding would also rename the plan for
 * whoever looks it up.
 */
export default { wedding, 'wedding.ballroom': ballroom };
