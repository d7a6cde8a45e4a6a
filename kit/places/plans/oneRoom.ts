/** Whole lives in one room: a rented room, an attic, a dormitory. Everything in them can be lifted, and some of it opens. */

import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  light,
  line,
  path,
  polygon,
  rod,
  roundRect,
  shade,
  stack,
  WALL,
  WOOD,
} from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { heavens } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, floor, wall } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { falling } from '../weather.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** Bed, wardrobe, kitchen and bath within four steps. These open: 'wallpaper', 'board', 'ceiling', 'bed', 'wardrobe', 'fridge', 'bath'. */
const room: Plan = {
  wall: WALL.cream,
  pattern: 'diamond',
  floor: '#D9A877',
  accent: '#6FB9F2',
  // Wardrobe, bath and fridge turn their leaf into a boolean, so ajar looks the same as open
  // there; the other leaves are handed on as they are. The loose paper lies on the same point as
  // the hole in the back wall, 612, -330, and takes the wall's colour, so move the two together.
  // Things have positions of their own: the table stands at 196 and is 92 high, which puts its top
  // near 104, where the bowl and the rice lie at 106. Moving furniture does not carry them along.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards), at(F.wallHole(), 612, -330)],
    fixed: {
      window: at(F.window({ width: 160, height: 170, curtain: accent }), 400, -300),
      ceiling: at(F.ceilingTile({ leaf: leaf('ceiling') }), 760, -478),
      wallpaper: at(F.loosePaper({ colour, leaf: leaf('wallpaper') }), 612, -330),
    },
    furniture: {
      wardrobe: at(
        F.wardrobe({ width: 150, height: 320, colour: '#9FB58F', open: leaf('wardrobe') !== 'shut' }),
        82,
        34,
      ),
      bath: at(
        F.door({ width: 112, height: 300, colour: '#8FC3CF', glass: true, open: leaf('bath') !== 'shut' }),
        924,
        2,
      ),
      fridge: at(F.fridge({ width: 104, height: 200, open: leaf('fridge') !== 'shut' }), 804, 40),
      kitchen: at(F.kitchenette(), 628, 36),
      bed: at(F.boxBed({ width: 360, colour: accent, leaf: leaf('bed') }), 330, 78),
      table: at(F.table({ width: 180, height: 92, colour: WOOD.table }), 660, 196),
      stool: at(F.stool({ colour: C.red }), 800, 204),
      board: at(F.looseBoard({ colour: boards, leaf: leaf('board') }), 450, 190),
    },
    things: {
      line: at(F.hooks([on('t-shirt', 54), on('socks', 44), on('jeans', 56)], 190), 190, -440),
      pot: onTop('pot-of-food', 56, 694, -120),
      noodles: onTop('steaming-bowl', 48, 620, 106),
      rent: at(note(['房租', '已欠'], { width: 72, height: 80, turn: 6 }), 720, -330),
      cat: onTop('cat', 78, 430, -24),
      rice: onTop('cooked-rice', 44, 700, 106),
      guitar: onFloor('guitar', 140, 544, 72, { turn: 14 }),
      mouse: onTop('mouse', 46, 812, -160),
      plant: onTop('cactus', 58, 470, -206),
      bear: onTop('teddy-bear', 62, 82, -290),
      suitcase: onFloor('luggage', 92, 54, 116),
      slippers: onFloor('thong-sandal', 50, 238, 128),
      bucket: onFloor('bucket', 66, 900, 100),
      umbrella: onFloor('closed-umbrella', 92, 960, 112, { turn: 8 }),
      fan: onFloor('ph:fan', 76, 60, 222, { tint: C.teal }),
      books: onFloor('books', 66, 170, 206),
      laptop: onFloor('laptop', 72, 300, 232),
      ball: onFloor('basketball', 52, 388, 244),
      box: onFloor('takeout-box', 48, 560, 240),
      bin: onFloor('wastebasket', 70, 922, 222),
      phone: onFloor('mobile-phone', 40, 480, 240, { turn: 60 }),
      trophy: onFloor('trophy', 50, 840, 240),
    },
    lights: [at(glow(200), 640, -240)],
  }),
};

/** A rug that travels. */
function rolledRug(): Drawing {
  // The roll rests on y 0, so its position is where it touches the floor. Its two bands run from
  // -50 to 10, past the body's -44 to 0, so that they reach both edges. The end disc and its
  // spiral come last to lie over the right end.
  return stack(
    cel(roundRect(-110, -44, 220, 44, 20), C.purple, {
      inside: fill('M-50,-50h12v60h-12zM40,-50h12v60h-12z', '#FFF6E3'),
    }),
    cel(ellipse(96, -22, 17, 22), light(C.purple, 0.4)),
    line('M96,-30q9,0 8,9t-11,7', shade(C.purple, 0.4), 4),
  );
}

/** The same room on the day of moving: cartons up to the ceiling, the wardrobe gone. */
const moving: Plan = {
  ...room,
  // Builds on the finished layout of the other plan and hands `look` on unchanged, so bed, fridge,
  // loose board and the rest still follow their leaves.
  draw: (look) => {
    const layout = room.draw(look);
    // Takes two pieces out by key and keeps the others. Renaming `wardrobe` or `table` in the
    // room's furniture has to be followed here, or the piece stays in the picture.
    const { wardrobe: _gone, table: _table, ...furniture } = layout.furniture;
    // Here y is the foot of a carton. In the left pile the lowest stands at 40 and is 110 high, so
    // its top is at -70; the next has its foot at -74, close enough to look stacked. Change a
    // height and the cartons above it need a new y.
    const carton = (x: number, y: number, width: number, height: number) => at(F.carton({ width, height }), x, y);
    return {
      ...layout,
      furniture: {
        ...furniture,
        cartons: stack(carton(92, 40, 150, 110), carton(86, -74, 130, 90), carton(98, -168, 104, 72)),
        cartonsRight: stack(carton(680, 190, 140, 96), carton(690, 92, 112, 76)),
        roll: at(rolledRug(), 250, 216),
      },
    };
  },
};

/** The slopes of a roof on both sides; they meet over the middle. */
function slopes({ up }: Frame, colour: string): Drawing {
  // Height of the point where the slopes meet, at x 500. The fills, the beams and the rail are
  // computed from it, while the eaves stay at -150.
  const ridge = -720;
  const side = (at0: number) => (at0 ? 1000 : 0);
  // Fills the part above the roof line, from the eave to the ridge and then up past the frame, so
  // the wall stays visible below it. Up is negative, so `Math.min` picks the higher edge: with
  // `up` 600 the top is -730, with `up` 900 it is -910. Without it a low frame would fold the
  // shape back under the ridge.
  const slope = (x0: 0 | 1) =>
    polygon([side(x0), -150], [500, ridge], [500, Math.min(ridge, -up) - 10], [side(x0), Math.min(ridge, -up) - 10]);
  // `t` is the share of the way from eave to ridge. For `t` 0.36 on the right side x is 1000 - 500
  // * 0.36 = 820 and the foot lies at -150 - 570 * 0.36 = -355.2, exactly on the roof line. From
  // there the beam goes straight up past the frame.
  const beam = (t: number, x0: 0 | 1) => {
    const x = side(x0) + (500 - side(x0)) * t;
    return path`M${x},${-150 + (ridge + 150) * t}V${-up - 10}`;
  };
  // Every beam begins with its own M, so the eight pieces can be joined into one path and drawn
  // with a single stroke.
  const beams = [0.16, 0.36, 0.56, 0.76].flatMap((t) => [beam(t, 0), beam(t, 1)]).join('');
  // Starts and ends 10 outside the picture's sides so that the ends of the rail do not show.
  const edge = path`M-10,-140L500,${ridge}L1010,-140`;
  // The rail comes last because it hides the seam between the two fills and the feet of the beams.
  // The right slope is darker, which sets the two sides apart.
  return stack(
    fill(slope(0), colour),
    fill(slope(1), shade(colour, 0.14)),
    line(beams, shade(colour, 0.3), 5),
    rod(edge, WOOD.rail, 22),
  );
}

/** A window in the slope, with nothing but sky in it. */
function skylight(): Drawing {
  // The lower edge climbs 116 over a width of 104, about 1.12, close to the roof's 570 over 500,
  // or 1.14. If the ridge or the eaves change, this slant should follow.
  const pane = polygon([0, 0], [104, -116], [104, -226], [0, -110]);
  const { high, low } = skyNow();
  // The thick frame goes first and the sky then covers its inner half. The sky and the weather are
  // drawn larger than the pane and cut to it. The ink line comes after them so that they cannot
  // cover it. The middle bar at x 52 runs from -58 to -168, the pane's own edges halfway across.
  return stack(
    rod(pane, '#FFF9EE', 21, { line: 5 }),
    clipTo(
      stack(
        fill(pane, gradient([high, low])),
        at(heavens(170, 190, 0.5), -40, -230),
        at(falling(110, 230, 0.6), 0, -230),
      ),
      pane,
    ),
    line(pane, INK, 5),
    line('M52,-58V-168', '#FFF9EE', 8),
  );
}

/** Under the roof: a skylight, a round window, a bed where only a cat can stand up. */
const attic: Plan = {
  wall: '#F3DDB8',
  pattern: 'plain',
  floor: '#C98F62',
  accent: '#E5825F',
  // The slopes must follow the wall, whose upper corners they cover, and precede the floor. Two
  // pieces open here, 'bed' and 'trunk'. The owl at -68 sits on the closed trunk: the trunk stands
  // at 40 and its shut lid rises 108. The lamp and its glow share x 840, so shift them together.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => {
    return {
      back: [wall(frame, colour, pattern), slopes(frame, '#C9A07C'), floor(frame, boards)],
      fixed: {
        skylight: at(skylight(), 132, -270),
        window: at(F.porthole({ grid: true }), 500, -330),
      },
      furniture: {
        bed: at(F.boxBed({ width: 330, colour: accent, leaf: leaf('bed') }), 214, 84),
        trunk: at(trunk(leaf('trunk') !== 'shut'), 500, 40),
        desk: at(F.desk({ width: 230, height: 118 }), 772, 60),
        lamp: at(F.tableLamp({ on: lampsBurn(), colour: accent }), 840, -54),
        telescope: at(F.telescope(), 640, 110),
        rug: at(F.rug({ width: 400, height: 96, colour: '#8FB58F' }), 460, 186),
      },
      things: {
        pigeon: onTop('dove', 56, 500, -238),
        owl: onTop('owl', 66, 470, -68),
        typewriter: onTop('ph:keyboard', 66, 734, -56, { tint: C.teal }),
        tea: onTop('hot-beverage', 42, 680, -56),
        cat: onTop('black-cat', 76, 270, -22),
        bat: hung('bat', 58, 700, -400),
        web: hung('spider-web', 92, 882, -226, { line: 0 }),
        drip: onFloor('bucket', 68, 380, 130),
        star: hung('star', 40, 400, -460, { line: 3.5 }),
        letters: onFloor('love-letter', 50, 590, 206, { turn: 8 }),
        violin: onFloor('violin', 104, 944, 94, { turn: 10 }),
        books: onFloor('books', 74, 930, 168),
        mask: onFloor('performing-arts', 60, 846, 172),
        horse: onFloor('carousel-horse', 104, 66, 176),
        bear: onFloor('teddy-bear', 70, 172, 192),
        globe: onFloor('globe-showing-americas', 58, 740, 216),
        kite: onFloor('kite', 74, 300, 238, { turn: 20 }),
        ghost: onFloor('ghost', 62, 940, 248),
        mouse: onFloor('mouse', 46, 566, 72),
        cheese: onFloor('cheese-wedge', 40, 440, 88),
        radio: onFloor('radio', 60, 660, 244),
        crown: onFloor('crown', 48, 470, 236),
        skates: onFloor('ice-skate', 56, 92, 246),
        umbrella: onFloor('umbrella', 66, 828, 246),
      },
      lights: [at(glow(190), 840, -110)],
    };
  },
};

/** A travelling trunk; open it shows its lining. */
function trunk(open: boolean): Drawing {
  const body = cel(roundRect(-72, -72, 144, 72, 8), '#A9583F', {
    inside: fill('M-46,-80h14v90h-14zM32,-80h14v90h-14z', '#E0A25E'),
  });
  // Open, the lid is an upright panel up to -146 in the lining's colour; shut, it is a low arch up
  // to -108 in a lighter tone of the body.
  const lid = open
    ? cel('M-72,-74L-64,-146H64L72,-74z', '#E9C9B0', { shift: [0, 8] })
    : cel('M-72,-70Q-72,-108 -44,-108H44Q72,-108 72,-70z', light('#A9583F', 0.12));
  // The lid is drawn behind the body, which hides its lower edge. The clasp comes last because it
  // spans the seam, from -78 to -54 across the body's upper edge at -72.
  return stack(lid, body, cel(roundRect(-13, -78, 26, 24, 5), '#FFD95E', { line: 3.5 }));
}

/** Four people, two of them over their own desks; one window for all. */
const dorm: Plan = {
  wall: '#DCE9F2',
  pattern: 'plain',
  floor: '#C9CFDD',
  accent: '#6FB9F2',
  // No leaf is read, so nothing opens here. The beds mirror each other about the middle, at 166
  // and 834. `accent` colours the left bed and chair, while the right pair keeps its fixed colour
  // so that the two sides stay distinct. The locker's top is at 36 - 110 = -74, and the things on
  // it are placed at -76.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'tile')],
    fixed: {
      window: at(F.window({ width: 210, height: 200, curtain: '#FFD27A' }), 500, -300),
      tube: at(F.tubeLamp(), 500, -476),
    },
    furniture: {
      bedLeft: at(F.loftBed({ colour: accent }), 166, 50),
      bedRight: at(F.loftBed({ colour: '#FF9A8B', flip: true }), 834, 50),
      chairLeft: at(F.deskChair(accent), 190, 96),
      chairRight: at(F.deskChair('#FF9A8B'), 812, 96),
      locker: at(F.cabinet({ width: 220, height: 110, rows: 1, columns: 3, colour: '#8FB3D9' }), 500, 36),
    },
    things: {
      kettle: onTop('fluent:teapot', 58, 430, -76),
      noodles: onTop('steaming-bowl', 50, 500, -76),
      trophy: onTop('trophy', 52, 574, -76),
      rules: at(note(['十点', '熄灯'], { width: 72, height: 80, turn: -5 }), 342, -400),
      count: at(F.poster('离考试 1天', { width: 140, height: 46, turn: 4 }), 676, -430),
      foot: onTop('foot', 44, 262, -262),
      bear: onTop('teddy-bear', 62, 760, -266),
      rope: at(F.hooks([on('t-shirt', 50), on('socks', 42), on('briefs', 42)], 170), 332, -250),
      tortoise: onFloor('turtle', 60, 640, 70),
      cat: onFloor('cat', 80, 348, 112),
      basin: onFloor('bucket', 66, 62, 128),
      thermos: onFloor('ph:thermometer', 60, 104, 200, { tint: C.red }),
      guitar: onFloor('guitar', 130, 944, 110, { turn: 12 }),
      shoes: onFloor('running-shoe', 52, 250, 176),
      sock: onFloor('socks', 46, 180, 232, { turn: 40 }),
      pizza: onFloor('pizza', 54, 560, 150),
      dice: onFloor('game-die', 40, 480, 156),
      cards: onFloor('joker', 46, 430, 196, { turn: -10 }),
      ball: onFloor('basketball', 58, 700, 190),
      books: onFloor('books', 72, 880, 200),
      skateboard: onFloor('skateboard', 84, 600, 232),
      bin: onFloor('wastebasket', 70, 340, 240),
      dumbbell: onFloor('ph:barbell', 72, 780, 240, { tint: C.purple }),
      mouse: onFloor('mouse', 44, 940, 244),
    },
    lights: [at(glow(240, '#E6F0FF'), 500, -450)],
  }),
};

export default { 'oneRoom.room': room, 'oneRoom.moving': moving, 'oneRoom.attic': attic, 'oneRoom.dorm': dorm };
