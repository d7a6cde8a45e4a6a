/** 柿子巷: the door of No. 9, the old tree with its chess table, the notice board, the back yard, the bicycle shed, the empty ground at its end, and the view along it. */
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
  mix,
  path,
  polygon,
  shade,
  stack,
  WOOD,
  words,
} from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import { lantern, signpost, streetLamp, tiledRoof, washingLine } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { bush, grass, skyline, tree } from '../outdoors.ts';
import { earth, flagstones, sunshine } from '../paving.ts';
import { lampsBurn, setting } from '../setting.ts';
import { WIDTH } from '../surfaces.ts';
import { GLASS, glow, lamplight, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { LANE, laneWall, sky } from './shared.ts';

/** Wet cement, and who could not wait. */
function freshCement(): Drawing {
  // One paw print as path text: a pad and three toes, the middle toe 3 higher than the outer two.
  // `ellipse` returns a string, so + joins shapes here and adds no numbers.
  const paw = (x: number, y: number) =>
    ellipse(x, y, 8, 5) + ellipse(x - 9, y - 7, 3, 2.4) + ellipse(x, y - 10, 3, 2.4) + ellipse(x + 9, y - 7, 3, 2.4);
  // The four prints step about 37 to the right and alternate between a lower and a higher line,
  // like a walking cat's. Being one string, they need one fill, painted over the cement.
  return stack(
    cel('M-96,6Q-100,-22 -40,-24Q30,-34 84,-20Q112,4 70,20Q-20,32 -96,6z', '#DAD6E4', { line: 4, shift: [0, -4] }),
    fill(paw(-58, 4) + paw(-22, -6) + paw(16, 6) + paw(52, -4), '#9A93B0'),
  );
}

/** The steps and front door of No. 9 (opens: 'door'), with letter boxes, two barred windows and fresh cement. */
const door: Plan = {
  ...LANE,
  outdoors: 'ground',
  // The keys in `lit` repeat those of the furniture they belong to, and their shapes are worked
  // out by hand from it: the left window is centred at x 150 with its sill at −196, so its light
  // spans 85 to 215 and ends at −196. The right one, 110 wide around 880, spans 825 to 935. Move a
  // window and its light must follow. `strewn` returns a record, so the bicycle is taken out by
  // its key and cast, since it belongs to the furniture and not to the loose things. A sign given
  // as an empty string still replaces '9号', because ?? reacts to null and undefined alone.
  draw: ({ frame, wall: colour, floor: stones, accent, signs, leaf }) => ({
    back: laneWall(frame, colour, stones),
    furniture: {
      branch: at(F.persimmonBranch(), 1000, -400),
      windowLeft: at(F.barredWindow({ colour: accent }), 150, -196),
      windowRight: at(F.barredWindow({ width: 110, colour: accent }), 880, -196),
      letterBoxes: at(F.letterBoxes(), 722, -170),
      lamp: at(lantern({ size: 56 }), 336, -330),
      door: at(F.laneDoor({ colour: accent, number: signs[0] ?? '9号', leaf: leaf('door') }), 500, 22),
      cement: at(freshCement(), 300, 120),
      bicycle: strewn({ b: ['bicycle', 176, 812, 84] }).b as Drawing,
    },
    things: strewn({
      geranium: ['hibiscus', 52, 116, -196],
      cactus: ['cactus', 48, 176, -196],
      catSill: ['cat', 66, 880, -196],
      catRoof: ['black-cat', 70, 250, -452],
      pigeon: ['dove', 48, 640, -452],
      swallow: ['bird', 42, 420, -378],
      cabbage: ['leafy-green', 58, 60, 44],
      cabbage2: ['leafy-green', 54, 112, 52],
      umbrella: ['closed-umbrella', 96, 632, 46, 8],
      broom: ['broom', 140, 352, 40, -10],
      milk: ['glass-of-milk', 42, 408, 26],
      slippers: ['thong-sandal', 46, 590, 22],
      parcel: ['package', 66, 676, 78],
      ball: ['soccer-ball', 50, 196, 222],
      chair: ['chair', 100, 76, 176],
      radio: ['radio', 52, 76, 112],
      dog: ['dog', -80, 920, 206],
      bone: ['bone', 44, 846, 226, 20],
      frog: ['frog', 46, 560, 236],
      persimmon: ['tangerine', 40, 770, 190],
      snail: ['snail', 44, 430, 226],
      key: ['key', 42, 664, 216, 30],
      letter: ['envelope', 46, 704, 128, -12],
    }),
    lit: {
      lamp: at(glow(170, '#FFB35C'), 336, -290),
      windowLeft: lamplight('M85,-316h130v120H85z'),
      windowRight: lamplight('M825,-316h110v120H825z'),
    },
  }),
};

/** The old locust tree: its trunk, a table of stone for chess or dinner, stools, a bird cage. */
const underTree: Plan = {
  ...LANE,
  outdoors: 'ground',
  // `laneWall` returns a list, spread here so the barred window can follow it and lie on the wall.
  // The light path in `lights` covers that window's opening, 85 to 215 across and down to −170.
  // Chess, teapot and cup belong to the table: it stands at 168 and they rest about 100 higher.
  // Cat and newspaper lie 56 above the foot of the bench. The cage brings its own cord, from y −70
  // to −30, which reaches past the dome's top at −36, so no gap opens between them.
  draw: ({ frame, wall: colour, floor: stones, accent }) => ({
    back: [...laneWall(frame, colour, stones, 360), at(F.barredWindow({ colour: accent }), 150, -170)],
    fixed: { canopy: at(F.canopy(WIDTH, '#6CB95A'), 0, -396) },
    furniture: {
      trunk: at(F.oldTrunk({ height: 480 }), 742, 44),
      table: at(F.stoneTable({ width: 240 }), 430, 168),
      stoolLeft: at(F.stoneStool(), 258, 176),
      stoolRight: at(F.stoneStool(), 604, 176),
      stoolBack: at(F.stoneStool(), 430, 74),
      bench: at(F.bench({ width: 200 }), 130, 74),
    },
    things: {
      line: at(washingLine(230, [accent, '#FFF6E3', C.pink]), 380, -250),
      cage: at(stack(line('M0,-70v40', '#3D2436', 5), cage()), 560, -250),
      swing: at(note(['树', '不出租'], { width: 62, height: 70, turn: -6 }), 742, -170),
      ...strewn({
        chess: ['chess-pawn', 42, 408, 66],
        tea: ['fluent:teapot', 54, 480, 66],
        cup: ['teacup-without-handle', 34, 352, 68],
        owl: ['owl', 58, 660, -330],
        squirrel: ['chipmunk', 54, 866, -300],
        fan: ['folding-hand-fan', 50, 604, 118],
        cat: ['cat', 76, 110, 18],
        newspaper: ['rolled-up-newspaper', 46, 176, 18],
        kite: ['kite', 74, 290, -346, 20],
        tricycle: ['bicycle', 150, 914, 120],
        leaves: ['fallen-leaf', 44, 664, 122],
        acorn: ['chestnut', 38, 822, 176],
        hen: ['rooster', -78, 60, 206],
        chick: ['baby-chick', 40, 130, 222],
        grandBroom: ['broom', 140, 846, 84, 12],
        kettle: ['bucket', 64, 930, 222],
        ants: ['ant', 38, 560, 236],
        skate: ['skateboard', 78, 300, 232],
        melon: ['watermelon', 58, 716, 218],
        shoe: ['mans-shoe', 48, 214, 236],
      }),
    },
    lights: [lamplight('M85,-290h130v120H85z'), at(glow(190, '#FFC470'), 150, -220)],
  }),
};

/** A bird cage with its bird; origin in its middle. */
function cage(): Drawing {
  // Each rod starts lower the farther it is from the middle, to stay under the dome: at −30 for x
  // 0, −24 for ±12 and −18 for ±24. All end at 34, where the base begins.
  const rods = [-24, -12, 0, 12, 24].map((x) => path`M${x},${-30 + Math.abs(x) * 0.5}V34`).join('');
  // The order puts the bird behind bars: its yellow shape is part of the body, the rods come after
  // it, and the base comes last and covers their lower ends.
  return stack(
    cel('M-34,36V-4Q-34,-36 0,-36Q34,-36 34,-4V36z', '#FFF3D0', { inside: fill(ellipse(2, 14, 13, 15), C.yellow) }),
    line(rods, '#A8673A', 3.5),
    cel('M-40,34h80v11h-80z', '#A8673A', { line: 3.5 }),
  );
}

/** A long wall with the notice board in its middle; `goods` hang on it in place of the usual notes. */
const board: Plan = {
  ...LANE,
  outdoors: 'ground',
  // `goods` goes straight to the notice board as its notes, while the first sign sets the title.
  // `lampsBurn()` is asked on each draw, so the street lamp follows the current setting. Books and
  // thermos rest 56 above the foot of the bench, so they have to move with it.
  draw: ({ frame, wall: colour, floor: stones, signs, goods }) => ({
    back: laneWall(frame, colour, stones),
    furniture: {
      branch: at(F.persimmonBranch(4), 1000, -400),
      board: at(F.noticeBoard({ title: signs[0] ?? '邻居请看', notes: goods }), 500, 30),
      lamp: at(streetLamp({ on: lampsBurn() }), 120, 74),
      bench: at(F.bench({ width: 220 }), 846, 70),
    },
    things: {
      lost: at(note(['寻猫', '猫寻人'], { width: 84, height: 90, turn: -4 }), 212, -200),
      paint: at(note(['此处', '不准写'], { width: 84, height: 84, colour: '#FFE9A8', turn: 5 }), 800, -230),
      ...strewn({
        catWall: ['cat', 74, 640, -452],
        pigeon: ['dove', 48, 300, -452],
        pigeon2: ['dove', -46, 352, -452],
        bucket: ['bucket', 62, 268, 66],
        brush: ['paintbrush', 70, 312, 70, 60],
        glue: ['honey-pot', 50, 692, 66],
        ladder: ['ladder', 170, 54, 66],
        books: ['books', 52, 800, 14],
        thermos: ['lotion-bottle', 50, 886, 14],
        dog: ['poodle', 78, 180, 190],
        scooter: ['kick-scooter', 100, 930, 196],
        tricycle: ['shopping-cart', 110, 66, 224],
        persimmon: ['tangerine', 42, 726, 150],
        persimmon2: ['tangerine', 38, 770, 222],
        sparrow: ['bird', 42, 560, 130],
        mouse: ['mouse', 46, 424, 116],
        cheese: ['cheese-wedge', 40, 352, 196],
        glove: ['gloves', 44, 616, 226, 10],
        cap: ['billed-cap', 52, 262, 232],
        ball: ['tennis', 40, 500, 236],
        glasses: ['glasses', 50, 844, 230],
      }),
    },
    lights: [at(glow(150), 176, -236)],
  }),
};

/** The back yard: 'sheet1' to 'sheet3' hang to the knees and hide whoever stands behind them. */
const yard: Plan = {
  ...LANE,
  outdoors: 'ground',
  // The line stands at y 40 and is 300 high, which puts the rope at about −260, and the sheets
  // hang just under it. Their centres are 238 apart, and the middle one hangs 7 lower, as on a
  // sagging line. The socks use the same rope. The duck shares x 930 with the second barrel, the
  // one filled with water, and teddy and book share y 152 on the bench.
  draw: ({ frame, wall: colour, floor: stones, accent }) => ({
    back: laneWall(frame, colour, stones, 230),
    furniture: {
      persimmons: at(F.persimmonBranch(6), 1000, -300),
      line: at(F.clothesLine(760, 300), 500, 40),
      sheet1: at(F.sheet({ colour: '#FFFFFF', stripe: '#BFE0F5' }), 256, -250),
      sheet2: at(F.sheet({ width: 220, colour: '#FFE3A6' }), 494, -243),
      sheet3: at(F.sheet({ colour: '#FFC6D3', stripe: '#FFFFFF' }), 732, -250),
      barrel: at(F.barrel(), 84, 92),
      barrel2: at(F.barrel({ colour: accent, water: true }), 930, 110),
      bench: at(F.bench({ width: 220 }), 500, 200),
      tap: at(F.yardTap(), 796, 190),
    },
    things: strewn({
      catWall: ['cat', 72, 120, -280],
      pigeon: ['dove', 46, 360, -282],
      pegs: ['basket', 72, 316, 92],
      socks: ['socks', 46, 620, -206],
      duckBarrel: ['duck', 54, 930, -22],
      broom: ['broom', 150, 178, 96, 10],
      teddy: ['teddy-bear', 62, 452, 152],
      book: ['open-book', 50, 544, 152],
      soap: ['soap', 42, 712, 176],
      hen: ['rooster', 78, 246, 186],
      chick: ['baby-chick', 38, 316, 200],
      chick2: ['baby-chick', 38, 360, 222],
      ball: ['basketball', 54, 76, 206],
      watering: ['bucket', 62, 904, 218],
      pumpkin: ['jack-o-lantern', 60, 164, 236],
      slipper: ['thong-sandal', 44, 640, 236],
      frog: ['frog', 44, 716, 232],
      snail: ['snail', 42, 440, 238],
    }),
  }),
};

/** The bicycle shed: a tin roof, a wall of tools, `count` bicycles (4 when left out). */
const shed: Plan = {
  ...LANE,
  outdoors: 'ground',
  // The bicycles spread evenly over 620 from x 190: four stand at 190, about 397, about 603 and
  // 810, and every second one is 14 lower. For a single bicycle, count − 1 is 0, so `|| 1` keeps
  // the division from being 0 / 0 and it stands at 190. A count of 0 draws none, since the default
  // of 4 applies to undefined alone. With five the step falls to 155, less than a bicycle's size
  // of 184, so they begin to overlap. The cat at 196,-54 sits on the first one's saddle.
  draw: ({ frame, wall: colour, floor: stones, accent, count = 4, signs }) => ({
    back: laneWall(frame, colour, stones),
    furniture: {
      tools: at(
        F.toolWall(['hammer', 'wrench', 'screwdriver', 'carpentry-saw'], ['wrench'], { columns: 4 }),
        320,
        -190,
      ),
      shelter: at(F.shelter({ width: 800, height: 300 }), 500, 30),
      bench: at(F.workbench({ width: 260 }), 700, 24),
      sign: at(signpost(signs[0] ?? '只停好车', accent), 944, 90),
      ...Object.fromEntries(
        Array.from({ length: count }, (_, i) => [
          `bicycle${i + 1}`,
          strewn({ b: ['bicycle', 184, 190 + (i * 620) / Math.max(1, count - 1 || 1), 76 + (i % 2) * 14] })
            .b as Drawing,
        ]),
      ),
    },
    things: strewn({
      oil: ['oil-drum', 76, 60, 70],
      wheel: ['wheel', 84, 130, 176],
      pump: ['plunger', 72, 252, 176],
      wrench: ['wrench', 58, 340, 200, 30],
      helmet: ['rescue-workers-helmet', 56, 640, -80],
      bell: ['bellhop-bell', 42, 740, -80],
      radio: ['radio', 54, 800, -80],
      catSaddle: ['cat', 70, 196, -54],
      pigeon: ['dove', 46, 420, -352],
      blackCat: ['black-cat', 70, 620, -352],
      basket: ['basket', 66, 420, 184],
      cabbage: ['leafy-green', 56, 420, 146],
      roller: ['roller-skate', 62, 540, 206],
      scooter: ['motor-scooter', -140, 880, 206],
      nut: ['nut-and-bolt', 42, 664, 196],
      duck: ['duck', 60, 76, 234],
      banana: ['banana', 44, 300, 236, 20],
      mouse: ['mouse', 46, 474, 130],
      glove: ['gloves', 46, 716, 232],
      lock: ['locked', 42, 600, 146],
    }),
  }),
};

/** Empty ground at the end of the lane: sand, pipes to sit in, weeds, a promise on a board. */
const end: Plan = {
  ...LANE,
  floor: '#E3C79A',
  outdoors: 'ground',
  draw: ({ frame, wall: colour, floor: soil, signs }) => {
    // Two pieces of wall that step down towards each other. The left one falls from 210 high to 62
    // and ends at x 408; the right one falls from 250 to 60 and ends at 586. Town and tree show
    // through the gap between. Both start 20 outside the picture, so their outer outlines stay
    // hidden.
    const broken = path`M-20,0V-210H150l20,30h46l16,34h40l14,44h52l10,40h60V0zM1020,0V-250H860l-14,40h-50l-20,50h-46l-8,60h-56l-20,40h-60V0z`;
    // The `back` list runs from far to near: sky, town, tree, wall, earth, sunlight, grass. The
    // tree stands before the wall in it, so its trunk at 560 is seen in the gap and its crown
    // above the stones. The courses are drawn straight across the whole width and handed over as
    // the wall's inside, so they needn't follow its steps. The board shows the drawing from
    // `plan()`; a sign changes just its title. Mole and hole share x 340, and the mole sits 18
    // higher to look out.
    return {
      back: [
        sky(frame),
        at(skyline(WIDTH, skyNow().town, 4, 1.7), 0, -30),
        at(tree({ size: 1 }), 560, -6),
        cel(broken, colour, {
          inside: line('M0,-40H1000M0,-80H1000M0,-120H1000M0,-160H1000M0,-200H1000', shade(colour, 0.14), 4),
        }),
        earth(frame, soil),
        sunshine({ up: 0, down: frame.down }, { from: 300, to: 760 }),
        [
          [60, 50],
          [430, 40],
          [620, 70],
          [930, 60],
          [260, 230],
          [720, 236],
        ].map(([x = 0, y = 0]) => at(grass('#8FB85A'), x, y)),
      ],
      furniture: {
        crane: strewn({ c: ['building-construction', 190, 90, -196] }).c as Drawing,
        board: at(F.noticeBoard({ width: 300, height: 170, title: signs[0] ?? '明年开工', notes: [plan()] }), 330, 44),
        pipes: at(F.pipes(110), 780, 90),
        sand: at(F.heap({ width: 270 }), 150, 130),
        bush: at(bush({ width: 130 }), 560, 30),
        bricks: at(bricks(), 930, 196),
      },
      things: strewn({
        cat: ['cat', 62, 780, -122],
        shovel: ['shovel', 130, 214, 60, 20],
        castle: ['castle', 62, 92, 52],
        barrow: ['shopping-cart', 110, 586, 150],
        helmet: ['rescue-workers-helmet', 54, 930, 136],
        kite: ['kite', 78, 640, -330, -12],
        football: ['soccer-ball', 52, 440, 190],
        goal: ['goal-net', 110, 470, 60],
        boot: ['hiking-boot', 50, 676, 214],
        hole: ['hole', 80, 340, 214],
        mole: ['hamster', 46, 340, 196],
        pick: ['pick', 96, 686, 110],
        sunflower: ['sunflower', 92, 880, 84],
        sofa: ['couch-and-lamp', 120, 70, 228],
        tv: ['television', 70, 196, 224],
        snail: ['snail', 44, 560, 232],
        bone: ['bone', 48, 250, 172, 20],
        cone: ['construction', 74, 810, 220],
        ladybird: ['lady-beetle', 38, 460, 240],
        crow: ['black-bird', 50, 330, -226],
      }),
    };
  },
};

/** What shall be built here; nobody has looked at it for years. */
function plan(): Drawing {
  // Centred on the origin, 184 by 92. The blue line is three house outlines on one ground line,
  // and the red cross comes last so that it lies on top of the paper.
  return stack(
    cel('M-92,-46H92V46H-92z', '#CFE6FF', { line: 3.5 }),
    line('M-70,30V-10H-30V30M-20,30V-30H24V30M34,30V0H72V30M-80,30H82', '#5B7FD0', 5),
    line('M-60,-40L-44,-24M-44,-40L-60,-24', C.red, 5),
  );
}

/**
 * A small pile whose bottom edge is the origin, so it can be set on the ground by one point.
 */
function bricks(): Drawing {
  // Rows of 3, 2 and 3 bricks, each brick 40 wide in steps of 44. The middle row is moved by 22,
  // half a step, so its bricks lie over the joints below. Rows rise by 24 for bricks 20 high,
  // which leaves a gap of 4 here too.
  const rows = [0, 1, 2].flatMap((r) =>
    Array.from({ length: 3 - (r % 2) }, (_, i) =>
      cel(path`M${-66 + (r % 2) * 22 + i * 44},${-r * 24}h40v-20h-40z`, '#D9745C', { line: 4 }),
    ),
  );
  // `flatMap` has already made one flat list, lowest row first, so upper bricks are painted after
  // those they rest on.
  return stack(rows);
}

/** Depth in the lane: 0 is next to us; `side` −1 is the left row. */
function far(side: number, depth: number, height: number): [x: number, y: number] {
  // Things shrink with distance: full size at depth 0, half at 1, a quarter at 3. Depth has to
  // stay above −1, where this divides by zero; the nearest value used below is −0.19.
  const size = 1 / (1 + depth);
  // Everything runs towards the point 500,-130 as size nears 0. Height 420 is eye level and lands
  // on y −130 at any depth; lower points fall below it and higher ones rise above. The foot of the
  // left row is at −20,290 for depth 0 and at 240,80 for depth 1.
  return [500 + side * 520 * size, -130 + (420 - height) * size];
}

/**
 * The left row takes the even places and the right row the odd ones, so houses facing each other
 * differ. With four houses a side the index wraps at the last: the farthest has the colour of the
 * nearest.
 */
const FRONTS = ['#F2B38A', '#9FCBD9', '#F6D98A', '#C9B3E6', '#A9D3A0', '#F0A6A0'];

/** A row of old houses along one side, seen from the ground; doors and windows run to the same point. */
function houses(side: -1 | 1): Drawing {
  // A patch of house front between the depths `a` and `b` and two heights. The corners go round in
  // order, near low, far low, far high, near high; swapping two would cross the shape. Since each
  // corner passes through `far`, edges that are level on the house meet in the lane's one
  // vanishing point.
  const quad = (a: number, b: number, low: number, high: number) =>
    polygon(far(side, a, low), far(side, b, low), far(side, b, high), far(side, a, high));
  // The farthest house comes first, so each nearer one covers the edge of its neighbour behind.
  return stack(
    [3, 2, 1, 0].map((i) => {
      // Each house is 0.75 deep. The row starts at −0.16, a little behind the viewer, which puts
      // the nearest corner at about x −119 on the left, well outside the picture. The last house
      // ends at 2.84.
      const [a, b] = [i * 0.75 - 0.16, (i + 1) * 0.75 - 0.16];
      // Turns a share of the house's front, 0 near and 1 far, into a depth. Dividing by depth and
      // not by picture distance is what makes the far window come out narrower than the near one.
      const at_ = (t: number) => a + (b - a) * t;
      const colour = FRONTS[(i * 2 + (side > 0 ? 1 : 0)) % FRONTS.length] ?? '#F2B38A';
      // Uneven roofs without chance, so each drawing is the same. In JavaScript −1 % 3 is −1, so
      // the nearest house on the left is 610 high; the others are 660, 710 or 760. All stay above
      // the upper windows, which end at 550.
      const high = 660 + ((i * 2 + side) % 3) * 50;
      // A door or window, given by shares of the front and by heights. Its shift changes sign with
      // `side`, so the shading of the two rows is mirrored.
      const opening = (from: number, to: number, low: number, up: number, paint: string) =>
        cel(quad(at_(from), at_(to), low, up), paint, { line: 4, shift: [side * -3, -3] });
      // Looked up by the setting's time while drawing, so the panes change with the hour. All
      // windows of a house share it.
      const glass = GLASS[setting().time];
      // The order matters: the darker base reaches up to 60 and the door starts at 0, so the door
      // has to come after it. Doors take their colour from `i` alone, so facing houses have the
      // same one. The two ledges, 376 to 394, end just below the upper windows at 400 and stick
      // out 0.06 of the front on either side of them. The roof strip starts 0.03 nearer than the
      // wall and so overhangs it.
      return stack(
        cel(quad(a, b, 0, high), colour, { line: 4, shift: [side * -6, 0] }),
        fill(quad(a, b, 0, 60), shade(colour, 0.24)),
        opening(0.1, 0.4, 0, 280, ['#3F8F86', '#A8594A', '#5B7FD0', '#8A5A9A'][i] ?? WOOD.dark),
        opening(0.54, 0.9, 130, 270, glass),
        opening(0.12, 0.42, 400, 550, glass),
        opening(0.56, 0.88, 400, 550, glass),
        cel(quad(at_(0.5), at_(0.94), 376, 394), '#E9E2F0', { line: 3.5 }),
        cel(quad(at_(0.06), at_(0.48), 376, 394), '#E9E2F0', { line: 3.5 }),
        cel(quad(a - 0.03, b, high, high + 40), '#6E7FA8', { line: 4 }),
      );
    }),
  );
}

/** Along the lane between its two rows of houses. Washing hangs across it on 'line1' to 'line3', each farther away. */
const between: Plan = {
  ...LANE,
  outdoors: 'ground',
  // Paving and the lighter track come before the houses, whose feet cover the edges. Among the
  // furniture the washing goes from 'line3' to 'line1', far to near, so that nearer clothes hang
  // in front. Nearer lines are also wider and higher: 470 · 0.8 = 376 across at y −236, then 600
  // at −330, then 800 · 1.1 = 880 at −430. The melon lies on the stool at x 806, and the four
  // glows mirror each other around x 500.
  draw: ({ frame, floor: stones, accent, signs }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, skyNow().town, 1, 0.8), 0, -64),
      at(tree({ size: 0.8, colour: '#F2A25A' }), 500, -4),
      flagstones(frame, stones),
      fill(path`M330,0H670L1000,280V${frame.down}H0V280z`, light(stones, 0.3), { opacity: 0.35 }),
      houses(-1),
      houses(1),
    ],
    furniture: {
      arch: at(arch(signs[0] ?? '柿子巷'), 500, 6),
      line3: at(washingLine(470, [C.yellow, '#FFF6E3', accent]), 500, -236, { scale: 0.8 }),
      line2: at(washingLine(600, ['#FFFFFF', C.red, '#7CC7E8', C.yellow]), 500, -330),
      line1: at(washingLine(800, [C.pink, '#FFFFFF', C.blue, C.orange, '#FFF6E3', C.purple]), 500, -430, {
        scale: 1.1,
      }),
      chairLeft: at(F.chair({ colour: C.orange }), 196, 150),
      chairRight: at(F.stool({ colour: C.teal }), 806, 158),
    },
    things: strewn({
      catSill: ['cat', 60, 250, -150],
      plant: ['potted-plant', 66, 756, -152],
      cactus: ['cactus', 48, 690, -122],
      pigeon: ['dove', 44, 350, -340],
      bird: ['bird', 40, 610, -340],
      scooter: ['motor-scooter', 130, 690, 92],
      bicycle: ['bicycle', 120, 316, 84],
      dog: ['dog', 80, 120, 214],
      bone: ['bone', 42, 196, 228],
      bucket: ['bucket', 60, 898, 190],
      broom: ['broom', 140, 944, 180, 10],
      hopscotch: ['chess-pawn', 40, 470, 150],
      ball: ['soccer-ball', 50, 556, 200],
      tangerine: ['tangerine', 40, 420, 226],
      hen: ['rooster', -70, 640, 176],
      chick: ['baby-chick', 38, 590, 126],
      melon: ['watermelon', 56, 806, 92],
      kite: ['kite', 70, 460, -210, 14],
      slipper: ['thong-sandal', 42, 300, 232],
      snail: ['snail', 42, 740, 236],
    }),
    lights: [at(glow(110), 330, -60), at(glow(110), 670, -60), at(glow(170), 120, -120), at(glow(170), 880, -120)],
  }),
};

/** The gate at the far end with the lane's name. */
function arch(text: string): Drawing {
  // The origin is on the ground between the posts. The red board follows the roof in order to
  // cover its lower part. It spans y −168 to −128, so the text at −148 sits on its middle, and a
  // text width of 126 on a board of 140 leaves 7 free at each end. A longer sign has to fit that
  // same width.
  return stack(
    cel('M-96,0V-150h20V0zM76,0V-150h20V0z', '#C9B9CF'),
    at(tiledRoof(220, 30, '#6E7FA8'), 0, -166),
    cel('M-70,-168H70v40H-70z', mix(C.red, INK, 0.1), { line: 4 }),
    at(words(text, 30, { colour: '#FFE9A8', width: 126 }), 0, -148),
  );
}

/**
 * The keys count outside, not the constants: 'lane.tree' is `underTree` and 'lane.wall' is
 * `board`. index.ts spreads them among all other places, so the 'lane.' in front also keeps short
 * words like 'door' or 'end' from clashing.
 */
export default {
  'lane.door': door,
  'lane.tree': underTree,
  'lane.wall': board,
  'lane.yard': yard,
  'lane.shed': shed,
  'lane.end': end,
  'lane.between': between,
};
