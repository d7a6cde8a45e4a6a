/** The living room: whole, its sofa from near, the hall behind the flat's door, the big dinner, the morning after a storm. */

import { at, C, line, WALL, WOOD } from '../../draw/index.ts';
import { puddle } from '../../props/elements.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** The living room: sofa, television, a window to the town. */
const livingRoom: Plan = {
  wall: WALL.mint,
  pattern: 'stripe',
  floor: WOOD.floor,
  accent: '#FF8B6B',
  // The pendant hangs at y -474 and its cord is `frame.up - 474`, just enough to reach the top
  // edge: with 560 above the floor line the cord is 86 long. A frame with less than 474 above the
  // line would make that length negative. The cabinet stands at 54 and is 150 high, so its top is
  // at 54 - 150 = -96, which is where the television, the fish and the cup are put. Change the
  // cabinet's height or place and those three must follow.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      window: at(F.window({ width: 168, height: 180, curtain: accent }), 280, -296),
      pendant: at(F.pendant({ on: lampsBurn(), cord: frame.up - 474 }), 560, -474),
    },
    furniture: {
      bookshelf: at(F.bookshelf({ width: 150, height: 330 }), 936, 40),
      lamp: at(F.floorLamp({ on: lampsBurn() }), 98, 46),
      sofa: at(F.sofa({ width: 400, cushions: [C.yellow, C.pink] }), 362, 70),
      cabinet: at(F.cabinet({ width: 200, height: 150, rows: 2, columns: 2 }), 746, 54),
      television: at(F.television({ width: 176 }), 746, -96),
      rug: at(F.rug({ width: 620, height: 124 }), 500, 160),
    },
    things: {
      sunflower: at(F.picture('sunflower', { width: 100, height: 96 }), 474, -344),
      clock: at(F.clock({ size: 74 }), 742, -410),
      shelf: at(F.shelf([on('teddy-bear', 64), on('trophy', 58), on('potted-plant', 64)], { width: 220 }), 768, -266),
      family: at(
        F.picture('cat-face', { width: 84, height: 92, frame: '#8E6BD6', paper: '#FFE9C9', turn: -4 }),
        62,
        -394,
      ),
      cat: onTop('cat', 92, 476, -36, { flip: true }),
      newspaper: onTop('newspaper', 62, 248, -32, { turn: -8 }),
      fish: onTop('tropical-fish', 44, 850, -96),
      cup: onTop('hot-beverage', 46, 668, -96),
      sock: hung('socks', 52, 700, -26, { turn: 12 }),
      plant: onFloor('potted-plant', 150, 64, 112),
      slippers: onFloor('flat-shoe', 62, 238, 128, { turn: 4 }),
      football: onFloor('soccer-ball', 58, 676, 92),
      guitar: onFloor('guitar', 150, 920, 110, { turn: -52 }),
      dog: onFloor('dog', 104, 826, 192, { flip: true }),
      bone: onFloor('bone', 52, 740, 212, { turn: 14 }),
      gift: onFloor('wrapped-gift', 84, 62, 226),
      train: onFloor('locomotive', 80, 172, 232),
      books: onFloor('books', 72, 940, 214),
      banana: onFloor('banana', 54, 312, 248, { turn: 30 }),
    },
    lights: [at(glow(150), 560, -390), at(glow(130), 98, -190)],
  }),
};

/** The sofa alone. People sit on it at y 460; what was lost lies in its cracks. */
const sofa: Plan = {
  wall: WALL.mint,
  pattern: 'stripe',
  floor: WOOD.floor,
  accent: '#4FB6C9',
  // The sofa takes the accent here, and its two cushions are separate pieces of furniture, 286 to
  // the left and right of its middle at 500, so each can be addressed by its own key. The small
  // things keep to a few heights that depend on the sofa's size and place: the cat and the mouse
  // at -64 near its two ends, the bear, bird, book and hat around -200, and the coin, sock and key
  // close to 0. Moving or resizing the sofa means moving all of these. The glow shares x 62 with
  // the floor lamp.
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

/** The flat's own 'door' from inside, a rack of shoes, coats, the table with the telephone. */
const hall: Plan = {
  wall: WALL.cream,
  pattern: 'stripe',
  floor: WOOD.floor,
  accent: '#3F7F9F',
  // `leaf('door')` passes the state of the door on to the drawing, under the key used in
  // `furniture`. The shoe rack has 4 columns and 2 rows, and the list holds exactly eight names
  // for its eight holes, so a change to either number calls for a change to the list. The `map`
  // gives every shoe the same size, 42. The telephone and the keys both lie at -84, just above the
  // console, whose top is at 36 - 116 = -80. The mirror shares the console's x of 740.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: { pendant: at(F.pendant({ on: lampsBurn(), cord: frame.up - 476 }), 720, -476) },
    furniture: {
      door: at(F.flatDoor({ width: 176, height: 356, colour: accent, leaf: leaf('door'), inside: '#CFC6DE' }), 500, 2),
      mat: at(F.mat('回来了', C.green), 500, 40),
      coats: at(F.hooks([on('coat', 84), on('scarf', 66), on('umbrella', 62), on('womans-hat', 62)], 300), 210, -290),
      shoes: at(
        F.pigeonholes({
          columns: 4,
          rows: 2,
          cell: [70, 58],
          colour: WOOD.cabinet,
          goods: [
            'running-shoe',
            'mans-shoe',
            'high-heeled-shoe',
            'thong-sandal',
            'womans-boot',
            'ballet-shoes',
            'hiking-boot',
            'flat-shoe',
          ].map((name) => on(name, 42)),
        }),
        200,
        40,
      ),
      console: at(F.cabinet({ width: 150, height: 116, rows: 2 }), 740, 36),
      telephone: onTop('telephone', 64, 726, -84),
      mirror: at(F.mirror({ width: 110, height: 150 }), 740, -260),
    },
    things: {
      chain: hung('chains', 46, 626, -190),
      note: at(note(['带', '钥匙'], { width: 64, height: 68, turn: -6 }), 640, -300),
      keys: onTop('key', 38, 790, -84),
      cat: onTop('cat', 76, 140, -86),
      family: at(F.picture('cat-face', { width: 90, height: 84 }), 900, -320),
      fish: at(F.picture('tropical-fish', { width: 84, height: 78, frame: C.teal, turn: 5 }), 906, -220),
      plant: onFloor('potted-plant', 150, 920, 60),
      parcel: at(F.carton({ width: 116, height: 76 }), 330, 130),
      duck: onTop('duck', 48, 330, 60),
      bicycle: onFloor('kick-scooter', 110, 850, 150),
      slippers: onFloor('thong-sandal', 54, 450, 96),
      slipperRight: onFloor('thong-sandal', 54, 560, 100, { flip: true }),
      ball: onFloor('basketball', 54, 60, 130),
      bag: onFloor('shopping-bags', 74, 664, 132),
      cabbage: onFloor('leafy-green', 54, 720, 166),
      letters: onFloor('envelope', 46, 520, 166, { turn: 8 }),
      dog: onFloor('dog', 90, 200, 206),
      leash: onFloor('knot', 46, 270, 226),
      sock: onFloor('socks', 46, 400, 226),
      mouse: onFloor('mouse', 42, 600, 232),
      skateboard: onFloor('skateboard', 80, 800, 236),
      glove: onFloor('gloves', 44, 70, 236),
      suitcase: onFloor('luggage', 92, 940, 196),
    },
    lights: [at(glow(210), 720, -390)],
  }),
};

/** A round table for up to fourteen (`count`), laid or with `goods` as dishes; guests stand or sit behind 'table'. */
const dinner: Plan = {
  wall: WALL.mint,
  pattern: 'stripe',
  floor: WOOD.floor,
  accent: '#E5566F',
  // The default of 8 guests applies only when `count` is undefined; a count of 0 is kept. The same
  // `count` goes to the seats and to the table, so that what is laid agrees with the chairs.
  // `goods` must be an array, as its length is read; an empty one is turned into undefined, so the
  // table is told that no dishes were chosen and does not receive an empty list of them.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, count = 8, goods }) => {
    // The width 560 is also the width of the table below, and both have to change together or the
    // chairs leave its edge. Each seat carries offsets from the middle of the table and a flag for
    // the far side. The offsets are added to (500, 166), which is 20 higher than the table's own
    // place at (500, 186).
    const seats = F.seatsAround(count, 560);
    // Returns the chairs of one side, keyed by their number in the whole ring. `flatMap` filters
    // and maps in one go while `i` still counts all seats: if only seats 0 and 3 were behind,
    // `chairs(true)` would give chair1 and chair4, and `chairs(false)` chair2 and chair3. The two
    // results therefore never share a key and can be spread into one object. The pair is wrapped
    // in a second array because `flatMap` removes one level.
    const chairs = (behind: boolean) =>
      Object.fromEntries(
        seats.flatMap((seat, i) =>
          seat.behind === behind
            ? [
                [
                  `chair${i + 1}`,
                  at(
                    behind ? F.chair({ colour: WOOD.cabinet }) : F.stool({ colour: accent, width: 74 }),
                    500 + seat.x,
                    166 + seat.y,
                  ),
                ],
              ]
            : [],
        ),
      );
    // The order of the keys in `furniture` matters: far chairs, then the table, then the near
    // stools, so that the table hides the legs behind it and the stools stand before it. Keys such
    // as 'chair1' keep the order in which they were inserted, and the spreads rely on that. The
    // television stands at -114, the top of the cabinet: 36 - 150.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      fixed: {
        window: at(F.window({ width: 180, height: 170, curtain: '#FF8B6B' }), 236, -300),
        pendant: at(F.pendant({ on: lampsBurn(), cord: frame.up - 474 }), 500, -474),
      },
      furniture: {
        cabinet: at(F.cabinet({ width: 190, height: 150, rows: 2, columns: 2 }), 880, 36),
        television: at(F.television({ width: 160, showing: 'musical-notes' }), 880, -114),
        ...chairs(true),
        table: at(
          F.roundTable({ width: 560, cloth: accent, count, dishes: goods.length ? goods : undefined }),
          500,
          186,
        ),
        ...chairs(false),
      },
      things: {
        photo: at(F.picture('couple-with-heart', { width: 110, height: 96 }), 740, -350),
        clock: at(F.clock({ size: 70 }), 900, -400),
        cat: onTop('cat', 74, 960, -112),
        wine: onTop('sake', 54, 800, -112),
        plant: onFloor('potted-plant', 130, 60, 60),
        balloon: hung('balloon', 78, 400, -360),
        dog: onFloor('dog', 88, 90, 170),
        bone: onFloor('bone', 46, 160, 190),
        gift: onFloor('wrapped-gift', 74, 934, 150),
        cake: onFloor('birthday-cake', 70, 60, 244),
        sock: onFloor('socks', 44, 860, 236),
        ball: onFloor('soccer-ball', 48, 936, 244),
        mouse: onFloor('mouse', 42, 170, 246),
        guitar: onFloor('guitar', 120, 770, 70, { turn: 14 }),
      },
      lights: [at(glow(330), 500, -330)],
    };
  },
};

/** The living room on the day after: pictures hang by one nail, the lamp lies, it has rained in. */
const storm: Plan = {
  wall: '#BCD6D0',
  pattern: 'stripe',
  floor: '#D9A877',
  accent: '#FF8B6B',
  // The state of this room is fixed, not read from the setting: the lamp is given `on: false`, the
  // window always gets 'rain', the clock has a set hour, and `lights` is empty. The second crack
  // in `broken` starts at an absolute point, (266, -330), which is the first bend of the first
  // crack: 232 + 34 and -360 + 30. Shifting one crack means shifting both. Only the cabinet still
  // stands straight among the heavy pieces, and the cat sits on its top at 54 - 150 = -96.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      window: at(F.window({ width: 168, height: 180, curtain: accent, weather: 'rain' }), 280, -296),
      broken: line('M232,-360l34,30l-16,30l40,20l-12,40M266,-330l30,-10l20,14', '#FFFFFF', 6),
    },
    furniture: {
      sofa: at(F.sofa({ width: 400, colour: '#4FB6C9' }), 392, 84, { turn: -5 }),
      lamp: at(F.floorLamp({ on: false }), 250, 196, { turn: 84 }),
      cabinet: at(F.cabinet({ width: 200, height: 150, rows: 2, columns: 2 }), 746, 54),
      television: at(F.television({ width: 176 }), 840, 190, { turn: -38 }),
      shelf: at(F.bookshelf({ width: 150, height: 300 }), 920, 20, { turn: -9 }),
      puddle: at(puddle(340), 470, 216),
      branch: onFloor('potted-plant', 150, 670, 236, { turn: 96 }),
    },
    things: {
      sunflower: at(F.picture('sunflower', { width: 100, height: 96, turn: 32 }), 474, -330),
      family: at(F.picture('cat-face', { width: 90, height: 92, frame: C.purple, turn: -24 }), 640, -300),
      clock: at(F.clock({ size: 74, hour: 3.4 }), 800, -390, { turn: 40 }),
      cat: onTop('cat', 88, 746, -96),
      umbrella: hung('umbrella', 96, 100, -330, { turn: 150 }),
      fish: onFloor('fish', 56, 420, 222),
      duck: onFloor('duck', 62, 520, 216),
      frog: onFloor('frog', 50, 590, 226),
      books: onFloor('books', 72, 936, 180, { turn: 50 }),
      newspaper: onFloor('newspaper', 62, 120, 130, { turn: 20 }),
      bucket: onFloor('bucket', 78, 70, 226),
      hat: onFloor('top-hat', 60, 160, 236, { turn: 30 }),
      sock: hung('socks', 50, 560, -400, { turn: 30 }),
      bird: onTop('bird', 56, 396, -120),
      leaf: onFloor('fallen-leaf', 56, 320, 244),
      leafFar: hung('fallen-leaf', 50, 160, -130, { turn: 40 }),
      cushion: at(F.cushion(76, C.yellow, 40), 60, 60),
      shoe: onFloor('running-shoe', 52, 760, 246, { turn: 170 }),
      trophy: onFloor('trophy', 54, 620, 120, { turn: 80 }),
      guitar: onFloor('guitar', 140, 560, 90, { turn: 120 }),
      bowl: onFloor('steaming-bowl', 48, 250, 250),
    },
    lights: [],
  }),
};

/**
 * The plain key is the room itself and the dotted ones are its variants. The constants are not
 * exported, so a short name such as `hall` can be used again in another module without a clash; it
 * is the key that has to be unique.
 */
export default {
  livingRoom,
  'livingRoom.sofa': sofa,
  'livingRoom.hall': hall,
  'livingRoom.dinner': dinner,
  'livingRoom.storm': storm,
};
