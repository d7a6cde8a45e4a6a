/** The stairwell of the old house: a landing, a flight, all storeys in a cut, the view through a spyhole, and the lift from outside and inside. */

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
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  words,
} from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { halfPaintedWall } from '../walls.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/**
 * The landing takes door i straight from this list and paints its mat with the colour of the next
 * door, (i + 1) % 3, so that a mat never matches its own door. The storeys cycle through it with i
 * % 3. Both use a literal 3, so a fourth colour would stay unused until those are changed too.
 */
const DOORS = ['#3F7F9F', '#B5563F', '#5F8F5A'];

/**
 * Door centres by number of doors. With two doors the middle, 500, is free for the bulb and the
 * meters. With one or three a door stands there, so draw moves these to 336 and 664, which are
 * halfway between 172, 500 and 828.
 */
const PLACES: Record<number, number[]> = { 1: [500], 2: [250, 750], 3: [172, 500, 828] };

/** One to three flat doors (`count`), each 'door1', 'door2', 'door3', shut, ajar or open; their numbers are the `signs`. */
const landing: Plan = {
  wall: '#EDE6D8',
  floor: '#B9AFC0',
  accent: '#8FBFA0',
  // The keys 'door1' and on are also the names asked of leaf, so a door and its state must be
  // renamed together. A door that isn't 'shut', even one merely ajar, adds a warm glow 30 to the
  // left of its centre. The bulb and its glow choose their x by the same test on places.length;
  // change one without the other and the light leaves its lamp. The cord is frame.up - 470 long
  // because the bulb hangs at y -470 and the top edge lies at -frame.up.
  draw: ({ frame, wall: colour, floor: stone, accent, signs, count = 3, leaf }) => {
    // A count of 0 becomes 1 and a count of 5 becomes 3. A fraction such as 2.5 passes the clamp
    // but has no entry, and the empty list then gives a landing without doors.
    const places = PLACES[Math.min(3, Math.max(1, count))] ?? [];
    // Builds one numbered set of furniture, a piece for each door place. Keys count from 1 while
    // the callback gets i from 0: with two doors, each('bell', …) yields bell1 at 250 + 112 = 362
    // and bell2 at 862. Since doors, bells and mats all go through here, they stay in step when
    // the places change.
    const each = <T>(name: string, draw: (x: number, i: number) => T) =>
      Object.fromEntries(places.map((x, i) => [`${name}${i + 1}`, draw(x, i)]));
    // A door without a sign gets 901, 902 or 903 according to its position.
    const number = (i: number) => signs[i] ?? `90${i + 1}`;
    return {
      back: [halfPaintedWall(frame, colour, accent), floor(frame, stone, 'tile')],
      fixed: { bulb: at(F.bulb({ cord: frame.up - 470 }), places.length === 2 ? 500 : 336, -470) },
      furniture: {
        ...each('door', (x, i) =>
          at(F.flatDoor({ colour: DOORS[i], number: number(i), leaf: leaf(`door${i + 1}`) }), x, 2),
        ),
        ...each('bell', (x) => at(F.doorBell(), x + 112, -190)),
        ...each('mat', (x, i) => at(F.mat(['欢迎', '别进', '擦脚'][i], DOORS[(i + 1) % 3]), x, 36)),
      },
      things: {
        meter: at(electricMeters(), places.length === 2 ? 500 : 664, -330),
        water: at(note(['明天', '停水'], { width: 66, height: 74, turn: -5 }), places.length === 2 ? 430 : 336, -290),
        shoes: onFloor('running-shoe', 56, 90, 56),
        heels: onFloor('high-heeled-shoe', 54, 584, 60),
        slippers: onFloor('thong-sandal', 52, 420, 56),
        rack: at(F.carton({ width: 104, height: 70 }), 338, 54),
        cabbage: onTop('leafy-green', 66, 338, -14),
        umbrella: onFloor('closed-umbrella', 110, 668, 46, { turn: 8 }),
        milk: onFloor('glass-of-milk', 44, 738, 58),
        bicycle: onFloor('bicycle', 176, 140, 190),
        cat: onFloor('cat', 88, 880, 92),
        parcel: at(F.carton({ width: 92, height: 58 }), 912, 186),
        duck: onTop('duck', 50, 912, 130),
        broom: onFloor('broom', 150, 32, 96, { turn: 8 }),
        bin: onFloor('wastebasket', 74, 300, 218),
        fishbone: onTop('fish', 48, 300, 140, { turn: -60 }),
        key: onFloor('key', 44, 452, 132, { turn: 30 }),
        letter: onFloor('envelope', 50, 556, 206, { turn: -8 }),
        ball: onFloor('basketball', 54, 404, 232),
        mahjong: onFloor('mahjong-red-dragon', 42, 706, 176),
        chair: at(F.stool({ colour: C.teal }), 780, 236),
        chess: onTop('chess-pawn', 42, 780, 122),
        spider: hung('spider-web', 84, 44, -444, { line: 0 }),
        snail: onFloor('snail', 48, 636, 238),
        ant: onFloor('ant', 38, 496, 246),
      },
      lights: [
        at(glow(230), places.length === 2 ? 500 : 336, -430),
        ...places.filter((_, i) => leaf(`door${i + 1}`) !== 'shut').map((x) => at(glow(190, '#FFB95C'), x - 30, -150)),
      ],
    };
  },
};

/** Meters in a grey box; one of them turns much faster than the others. */
function electricMeters(): Drawing {
  // Drawn around its own middle, from -54 to 54 across and -70 to 70 down, so at() places the
  // centre of the box. The two meters are centred at y -34 and 34 and are 54 high, which leaves 14
  // between them. The index serves as a yes-or-no flag: 0 is the calm meter with a solid line, and
  // anything above it gets red digits and a dashed line, so a third entry would look fast as well.
  return stack(
    cel(roundRect(-54, -70, 108, 140, 8), '#B9C3D6'),
    [-34, 34].map((y, i) =>
      stack(
        cel(roundRect(-40, y - 27, 80, 54, 6), '#F4F7FB', { line: 3.5 }),
        at(words(i ? '99999' : '00012', 17, { colour: i ? C.red : INK }), 0, y - 10),
        line(path`M-26,${y + 12}h52`, i ? C.red : '#8E9BD0', 5, { dash: i ? '3 9' : undefined }),
      ),
    ),
  );
}

/** Steps that climb to the right, a corner window, a room for brooms underneath. People stand on a step: the n-th lies at (190 + 76n, 500 + 96 − 44n). */
const flight: Plan = {
  wall: '#EDE6D8',
  floor: '#B9AFC0',
  accent: '#8FBFA0',
  // The things on the stairs are placed by hand from the numbers in low: the middle of tread n
  // lies at x 152 + 76n and its top at y 96 − 44n. For n = 2 that is (304, 8), exactly where the
  // ball lies; the turtle is on tread 1 and the bucket on tread 8. Change the steps and these must
  // move too. The clock stands on the boxes in the same way, at 110 − 70 = 40. The door underneath
  // knows just open or closed, so a gap counts as open.
  draw: ({ frame, wall: colour, floor: stone, accent, leaf, signs }) => {
    // Shared by the flight and its handrail, which are also placed at the same point, so that the
    // rail follows the steps. Nine steps from (190, 96) end at x 190 + 9 × 76 = 874 and y 96 − 9 ×
    // 44 = -300, the corner where the path of the landing slab begins. Another number or size of
    // steps needs a new slab path.
    const low = { steps: 9, step: [76, 44] as [number, number] };
    return {
      back: [halfPaintedWall(frame, colour, accent), floor(frame, stone, 'tile')],
      fixed: {
        window: at(F.window({ width: 170, height: 190 }), 330, -316),
        bulb: at(F.bulb({ cord: frame.up - 470 }), 560, -470),
      },
      furniture: {
        under: at(
          F.door({ width: 120, height: 176, colour: '#B5713F', open: leaf('under') !== 'shut', label: signs[0] }),
          888,
          70,
        ),
        landing: cel(path`M874,-300H1020V-250H874z`, '#C9C3D6'),
        flight: at(F.flight({ ...low, colour: '#C9C3D6' }), 190, 96),
        rail: at(F.handrail(low), 190, 96),
      },
      things: {
        floorSign: at(F.poster('9楼 还早', { width: 124, height: 50, colour: C.teal }), 620, -390),
        calligraphy: at(note(['腿要', '好好的'], { width: 84, height: 80, turn: 4 }), 470, -330),
        cat: onTop('cat', 84, 620, -170),
        ball: onTop('soccer-ball', 52, 304, 8),
        melon: onTop('watermelon', 62, 458, -80),
        shoe: onTop('running-shoe', 54, 378, -36),
        plant: onTop('potted-plant', 84, 300, -206),
        turtle: onTop('turtle', 62, 228, 52),
        banana: onTop('banana', 46, 686, -214, { turn: 20 }),
        bucket: onTop('bucket', 62, 766, -256),
        bicycle: onFloor('bicycle', 170, 104, 190),
        broom: onFloor('broom', 150, 780, 100, { turn: 10 }),
        boxes: at(F.carton({ width: 110, height: 70 }), 690, 110),
        clock: onTop('mantelpiece-clock', 62, 690, 40),
        chair: at(F.chair({ colour: C.orange }), 940, 216),
        umbrella: onFloor('closed-umbrella', 100, 42, 112, { turn: -8 }),
        mouse: onFloor('mouse', 48, 606, 130),
        letter: onFloor('envelope', 48, 520, 196, { turn: 8 }),
        skateboard: onFloor('skateboard', 84, 330, 196),
        key: onFloor('key', 42, 430, 226, { turn: 20 }),
        sled: onFloor('sled', 96, 800, 226),
        snail: onFloor('snail', 46, 250, 236),
        web: hung('spider-web', 92, 48, -440, { line: 0 }),
        medal: onFloor('sports-medal', 46, 640, 236),
        fan: onFloor('toolbox', 74, 560, 120),
      },
      lights: [at(glow(230), 560, -430)],
    };
  },
};

/** What stands before the doors of each floor; mirrored on every second one. */
const BELONGINGS: [name: string, size: number, x: number][][] = [
  [
    ['bicycle', 96, 290],
    ['umbrella', 44, 82],
    ['postbox', 66, 790],
    ['school-backpack', 50, 876],
    ['mouse', 40, 700],
    ['wastebasket', 50, 930],
    ['soccer-ball', 38, 222],
    ['rabbit', 44, 330],
  ],
  [
    ['violin', 84, 240],
    ['potted-plant', 70, 880],
    ['cat', 54, 800],
    ['running-shoe', 40, 82],
    ['drum', 52, 300],
    ['cactus', 50, 930],
    ['snail', 38, 720],
  ],
  [
    ['ox', 90, 830],
    ['basket', 54, 240],
    ['leafy-green', 44, 300],
    ['glass-of-milk', 38, 84],
    ['wrapped-gift', 50, 920],
    ['ghost', 48, 740],
    ['high-heeled-shoe', 38, 212],
  ],
];

/** A cut through up to seven floors (`count`) with a stair that goes to and fro; made for the 'full' size, where each floor is 220 high. */
const storeys: Plan = {
  wall: '#EDE6D8',
  floor: '#B9AFC0',
  accent: '#8FBFA0',
  // Everything is derived from the floor index i, counted from 0 at the bottom. Odd floors are
  // mirrored: their door stands at 850 instead of 150, their number at 720 instead of 280, and
  // belongings move from x to WIDTH - x. Mats, belongings and lights loop over the same list of
  // shown floors as the walls, so nothing is left hanging where a floor was dropped.
  draw: ({ frame, wall: colour, accent, signs, count = 9 }) => {
    // The distance from one floor line to the next; the wall height, the rise of the stairs and
    // the test for what fits all depend on it.
    const high = 222;
    // The lowest floor line stays 40 above the bottom edge but never goes below 700. With
    // frame.down at 300 it is 260; with 800 it is 700.
    const base = Math.min(frame.down - 40, 700);
    // Gives the y of the line people and things stand on. Higher floors have smaller values: from
    // a base of 700, floor index 2 lies at 700 − 444 = 256.
    const level = (i: number) => base - i * high;
    // Keeps a floor while its ceiling is less than 30 above the top edge. With base 700 and
    // frame.up 600 the limit is -630: index 4 reaches -410 and stays, index 5 reaches -632 and
    // goes, so five floors remain. What is dropped is always at the top, so the list still starts
    // at 0 without gaps, and signs and keys keep their numbers.
    const shown = Array.from({ length: count }, (_, i) => i).filter((i) => level(i) - high > -frame.up - 30);
    // Six steps of 58 cover 348, exactly the distance between the two starting points 326 and 674
    // used by stair, so one flight ends below the place where the next begins. They rise 182 in
    // all, 40 less than a storey, which keeps the top step clear of the 24 deep slab above.
    const run = { steps: 6, step: [58, (high - 40) / 6] as [number, number] };
    // Paints one floor from back to front: the wall, the accent band over its lowest 84, then
    // door, window and number, and last the slab, which covers the foot of the door. The slab
    // reaches 24 down into the storey below, so floors have to be painted from the bottom up; the
    // other way round, the lower wall would hide it.
    const storey = (i: number) => {
      const y = level(i);
      const tint = i % 2 ? mix(colour, '#CFEAF2', 0.5) : colour;
      return stack(
        fill(path`M40,${y - high}H960V${y}H40z`, tint),
        fill(path`M40,${y - 84}H960V${y}H40z`, accent),
        at(F.flatDoor({ width: 84, height: 158, colour: DOORS[i % 3] }), i % 2 ? 850 : 150, y - 2),
        at(F.window({ width: 74, height: 70, grid: false }), 500, y - 140),
        at(words(signs[i] ?? `${i + 1}`, 54, { colour: shade(tint, 0.22) }), i % 2 ? 720 : 280, y - 150),
        cel(path`M30,${y}H970v24H30z`, '#C9C3D6', { shift: [0, -6] }),
      );
    };
    // The flight from floor i to floor i + 1. Even floors start at 326 and climb to the right; odd
    // ones start at 674 and are flipped, which makes the stair go to and fro.
    const stair = (i: number) =>
      at(stack(F.flight(run), F.handrail({ ...run, colour: WOOD.dark })), i % 2 ? 674 : 326, level(i), {
        flip: i % 2 === 1,
        scale: 1,
      });
    // The top shown floor gets no stair because nothing is drawn above it, and a single floor has
    // none at all. The two side walls come last in back: the slabs run from 30 to 970, and the
    // walls reach in to 44 and 956 and hide the ends. Keys join name and floor number, such as
    // 'cat2', so a name may occur just once within a row of BELONGINGS. Three rows against two
    // mirrorings make the arrangement repeat after six floors.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up + frame.down}h${-WIDTH}z`, '#8E86B0'),
        shown.map(storey),
        shown.slice(0, -1).map(stair),
        cel(
          path`M-10,${-frame.up - 10}H44V${frame.down + 10}H-10zM956,${-frame.up - 10}H1010V${frame.down + 10}H956z`,
          '#B56F5C',
          {
            shift: [-6, 0],
          },
        ),
      ],
      furniture: {
        ...Object.fromEntries(
          shown.map((i) => [`mat${i + 1}`, at(F.mat(), i % 2 ? 850 : 150, level(i) + 2, { scale: 0.7 })]),
        ),
      },
      things: Object.fromEntries(
        shown.flatMap((i) =>
          (BELONGINGS[i % BELONGINGS.length] ?? []).map(([name, size, x]) => [
            `${name}${i + 1}`,
            onTop(name, size, i % 2 ? WIDTH - x : x, level(i) + 2),
          ]),
        ),
      ),
      lights: shown.map((i) => at(glow(130), 500, level(i) - 120)),
    };
  },
};

/**
 * Centre and radius of the spyhole, which therefore spans x 200 to 800 and y -412 to 188. The
 * opening, its rings, the shading and the glint are computed from these; the landing beyond and
 * the things on the door have fixed numbers and wouldn't follow a change.
 */
const [X, Y, R] = [500, -112, 300];

/** People put here with feet at about y 700 and a scale of 0.8 or more look in from much too near. */
const spyhole: Plan = {
  wall: '#BFD3CF',
  floor: '#A9A3C0',
  accent: '#5B4A9E',
  // What lies beyond the door goes into back, furniture and things; the door leaf with its opening
  // goes into front; near holds what hangs on the viewer's side of it. The places in near are more
  // than 370 from the centre of the hole, beyond the outer edge of its frame, so that they don't
  // block the view. New things there should keep that distance.
  draw: ({ frame, wall: colour, floor: stone, accent }) => {
    // A flat door as the bent glass shows it: 104 wide at the top, 132 at the bottom, with sides
    // that bulge outwards. Both calls pass 0 for x and leave the position and the opposite tilts
    // to at().
    const far = (x: number, tint: string) =>
      stack(
        cel(path`M${x - 66},-20Q${x - 74},-190 ${x - 52},-300H${x + 52}Q${x + 74},-190 ${x + 66},-20z`, tint, {
          line: 4,
        }),
        cel(ellipse(x + 40, -150, 7), '#FFD95E', { line: 3 }),
      );
    // The upper edge is a curve from y 40 at the sides to y -20 in the middle, because a quadratic
    // curve goes just halfway to its control point at -80. It has to be painted after the shaded
    // band of wall, whose straight lower edge at 40 it covers.
    const ground = path`M120,40Q500,-80 880,40V${frame.down}H120z`;
    // Joints that fan out towards the viewer. They start close together between x 440 and 560 near
    // the crest of the floor and spread to between 60 and 940 at y 260. For t = 0.5 all three x
    // values are 500, a straight line; for t = 0.2 they are 464, 380 and 236, a curve to the left.
    // Every piece begins with its own M, so they can be joined into one path without a separator.
    const tiles = [0.2, 0.36, 0.5, 0.64, 0.8]
      .map((t) => path`M${440 + t * 120},-18Q${300 + t * 400},60 ${60 + t * 880},260`)
      .join('');
    // This is the outline of the whole door leaf, not the opening. The opening appears when the
    // ellipse is added to the same path and filled with 'evenodd': a point inside both shapes is
    // enclosed twice and stays unpainted. Two separate fills would cover the landing. The spread
    // keeps the other fields that fill returns, and just the svg is replaced.
    const hole = path`M0,${-frame.up}H1000V${frame.down}H0z`;
    // Four mouldings joined into one path, the left pair ending at 190 and the right pair starting
    // at 810, just outside the hole. The thick ring reaches about 334 from the centre and laps
    // over them, so it has to be painted after them.
    const panels =
      roundRect(40, -470, 150, 300, 14) +
      roundRect(810, -470, 150, 300, 14) +
      roundRect(40, -110, 150, 340, 14) +
      roundRect(810, -110, 150, 340, 14);
    // The order inside the door matters: leaf, mouldings, rings, then shading and glint on top as
    // the glass. The gradient has one colour throughout and changes just its opacity, so the
    // middle 72 percent of the radius, about 210 of 292, stays clear, and the rim darkens to one
    // half.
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
          rod(ellipse(X, Y, R + 12), '#E9B84A', 44),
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

/** The lift doors, 'lift': shut, a gap, or open; `signs[0]` is the floor that the display shows. */
const lift: Plan = {
  wall: '#E9DEC8',
  pattern: 'panel',
  floor: '#C9A9A0',
  accent: '#D9604C',
  // wall and floor are renamed on arrival because the drawing functions of the same names are
  // called in the next line. The two arrows merely give the button list its length; the labels
  // become 上 and 下. Newspaper, letter and bird stand at x 96, 168 and 240, 72 apart like the
  // pigeonholes, and the radio stands 114 above the foot of the stool; each must move with its
  // support.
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
  // The back wall ends at y 0, where the carpet begins, and the side walls close the space to the
  // left of 130 and the right of 870. People and things therefore belong between these edges,
  // while the buttons at 66 and the advert at 932 hang on the side walls.
  draw: ({ frame, wall: steel, floor: carpet, accent, signs }) => {
    // Labels are strings because '-1' and '猫' stand among the numbers. The second argument of
    // F.liftButtons below repeats '9' and '猫' by their text, so a label renamed here has to be
    // renamed there too.
    const floors = ['9', '10', '7', '8', '5', '6', '3', '4', '1', '2', '-1', '猫'];
    // Draws one side wall from its outer edge x to its inner edge to. The inner edge stops at y 0
    // where the back wall meets the floor, and the outer one runs on to the bottom of the frame;
    // that slanted foot gives the cabin its depth. Because to may be smaller than x, the same path
    // serves both sides. The seam lies halfway, on the left at (-10 + 130) / 2 = 60.
    const side = (x: number, to: number) =>
      cel(path`M${x},${-frame.up}H${to}V0L${x},${frame.down}z`, shade(steel, 0.12), {
        line: 4,
        shift: [0, 0],
        inside: line(path`M${(x + to) / 2},${-frame.up}V${frame.down}`, shade(steel, 0.3), 4),
      });
    // Runs 20 below the mirror, whose lower edge is at -420 + 250 = -170.
    const rail = 'M170,-150H830';
    // The side walls must come after the carpet, since their slanted feet cut off its corners, and
    // the dark line then marks the back edge from 130 to 870, exactly between them. The display is
    // 124 by 56 from (438, -490), so its number is centred at (500, -462); it covers part of the
    // bright strip that runs along the ceiling.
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
        rail: rod(rail, '#F4F7FB', 14, { line: 5 }),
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
 * The plans aren't exported by name, so they can be reached just through these keys; a new plan
 * has to be entered here.
 */
export default {
  'stairs.landing': landing,
  'stairs.flight': flight,
  'stairs.storeys': storeys,
  'stairs.spyhole': spyhole,
  'stairs.lift': lift,
  'stairs.cabin': cabin,
};
