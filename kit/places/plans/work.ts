/** Rooms where people work, learn and get well: office, classroom, ward, shop. */
import { at, C, WALL, WOOD } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** The office: the boss's desk, files, a view of the town. */
export const office: Plan = {
  wall: WALL.lilac,
  floor: '#9FB2D6',
  accent: '#8E9BD0',
  // Much of what lies about is placed by foot minus height of the piece beneath it. The desk gives
  // 112 - 138 = -26, the height of computer, phone, coffee and noodles; the files give 44 - 250 =
  // -206 for trophy and plant; the low cabinet gives 48 - 110 = -62 for the fax. Nothing ties them
  // together, so a taller desk needs new numbers for what is on it. The glow is at the computer's
  // x and 50 above its foot, as the light of the screen. The clock's 17.98 is a little before six:
  // 0.98 of an hour is almost 59 minutes.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'carpet')],
    fixed: { window: at(F.window({ width: 330, height: 170 }), 402, -306) },
    furniture: {
      cooler: at(F.waterCooler(), 218, 36),
      files: at(F.cabinet({ width: 150, height: 250, rows: 4, colour: accent }), 92, 44),
      shelves: at(F.bookshelf({ width: 160, height: 330, colour: accent }), 906, 44),
      printer: at(F.cabinet({ width: 126, height: 110, columns: 2, rows: 1, colour: '#B9AFC6' }), 738, 48),
      chair: at(F.officeChair({ colour: '#5B7FD0' }), 300, 78),
      desk: at(F.desk({ width: 360, height: 138 }), 470, 112),
    },
    things: {
      chart: at(F.whiteboard('业绩', { width: 190, height: 130 }), 676, -338),
      clock: at(F.clock({ size: 72, hour: 17.98, colour: C.blue }), 848, -420),
      trophy: onTop('trophy', 70, 58, -206),
      plant: onTop('potted-plant', 84, 132, -206),
      aircon: at(F.airConditioner(), 110, -410),
      fax: onTop('printer', 92, 738, -62),
      computer: onTop('desktop-computer', 110, 506, -26),
      phone: onTop('telephone', 56, 606, -26),
      coffee: onTop('hot-beverage', 48, 404, -26),
      papers: onTop('books', 56, 916, -288),
      trex: onTop('sauropod', 56, 868, -288),
      bin: onFloor('wastebasket', 82, 838, 116),
      note: onFloor('page-with-curl', 42, 772, 138, { turn: 60 }),
      noteFar: onFloor('page-facing-up', 40, 900, 150, { turn: -50 }),
      cat: onTop('cat', 74, 290, -98),
      racket: onFloor('ping-pong', 56, 940, 216),
      noodles: onTop('steaming-bowl', 52, 360, -26),
      slippers: onFloor('thong-sandal', 50, 556, 138),
      money: hung('money-with-wings', 62, 560, -160),
      banana: onFloor('banana', 48, 700, 206, { turn: 20 }),
      plug: onFloor('electric-plug', 46, 330, 222, { turn: 40 }),
      skateboard: onFloor('skateboard', 84, 96, 246),
      briefcase: onFloor('briefcase', 84, 206, 176),
      boxes: at(F.carton({ width: 116, height: 76 }), 76, 166),
      duck: onTop('duck', 50, 92, 88),
    },
    lights: [at(glow(120, '#BFEBFF'), 506, -76)],
  }),
};

/** A classroom: blackboard, teacher's desk, the first row. */
export const classroom: Plan = {
  wall: WALL.sage,
  pattern: 'panel',
  floor: '#E3A96F',
  accent: C.blue,
  // The lectern's top is at 54 - 128 = -74, where apple, books and monkey stand, and the
  // bookcase's at 34 - 150 = -116, for globe and trophy. The two school desks take their size from
  // F.schoolDesk, so no height appears here: abacus and pencil are 112 above the foot of the left
  // one, 168 - 112 = 56, and frog and sandwich 112 above that of the right one, 184 - 112 = 72. A
  // change to that desk's own size would leave these four floating or sunk. The windows mirror
  // each other about x 500, with the blackboard between them.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      window: at(F.window({ width: 130, height: 176 }), 84, -310),
      windowRight: at(F.window({ width: 130, height: 176 }), 916, -310),
    },
    furniture: {
      blackboard: at(F.blackboard(['好好学习', '1 + 1 = ?'], { width: 420, height: 210 }), 500, -304),
      bookcase: at(F.cabinet({ width: 170, height: 150, columns: 2, rows: 1, colour: accent }), 892, 34),
      lectern: at(F.desk({ width: 270, height: 128 }), 340, 54),
      desk: at(F.schoolDesk(), 132, 168),
      chair: at(F.chair({ colour: accent }), 240, 196),
      deskRight: at(F.schoolDesk(), 830, 184),
    },
    things: {
      star: hung('star', 38, 500, -438, { line: 3.5 }),
      clock: at(F.clock({ size: 70 }), 226, -378),
      globe: onTop('globe-showing-asia-australia', 76, 848, -116),
      trophy: onTop('trophy', 66, 930, -116),
      apple: onTop('red-apple', 46, 280, -74),
      books: onTop('books', 64, 386, -74),
      ruler: hung('triangular-ruler', 66, 774, -372, { turn: -12 }),
      photo: at(F.picture('rabbit-face', { width: 80, height: 84, frame: C.pink }), 770, -262),
      abacus: onTop('abacus', 66, 112, 56),
      pencil: onTop('pencil', 46, 178, 56),
      backpack: onFloor('school-backpack', 92, 52, 220),
      frog: onTop('frog', 50, 812, 72),
      sandwich: onTop('sandwich', 48, 872, 72),
      satchel: onFloor('backpack', 84, 930, 226),
      broom: onFloor('broom', 150, 712, 70, { turn: 8 }),
      bin: onFloor('wastebasket', 78, 630, 60),
      ball: onFloor('basketball', 62, 664, 206),
      plane: hung('ph:paper-plane-tilt', 54, 628, -140, { tint: '#FFFFFF', second: '#E6E0F5' }),
      scissors: onFloor('scissors', 48, 744, 232, { turn: 30 }),
      lizard: hung('lizard', 52, 780, -150, { turn: 30 }),
      comic: onFloor('open-book', 56, 306, 240),
      violin: onFloor('violin', 96, 956, 100, { turn: 10 }),
      ladybird: hung('lady-beetle', 34, 652, -398),
      paint: onFloor('artist-palette', 58, 700, 130),
      monkey: onTop('monkey', 62, 340, -74),
    },
  }),
};

/** A hospital room with one bed. */
export const hospital: Plan = {
  wall: WALL.sky,
  pattern: 'panel',
  floor: '#DCE6EE',
  accent: '#7CC7E8',
  // The door is open unless leaf('door') gives exactly 'shut'; any other answer, undefined
  // included, leaves it open. The accent colours bed and trolley, while the bedside cabinet keeps
  // its own near white. That cabinet's top is at 56 - 110 = -54, for bouquet and apple, and the
  // trolley's at 52 - 120 = -68, for flask and pills. The banana lies 50 above the foot of the
  // fruit basket and the bear at -46 on the bed, so each of them must follow when its support is
  // moved.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'tile')],
    fixed: { window: at(F.window({ width: 170, height: 176, curtain: '#8FD0C8' }), 470, -312) },
    furniture: {
      door: at(
        F.door({
          width: 140,
          height: 320,
          colour: '#A9D5DE',
          glass: true,
          label: '301',
          open: leaf('door') !== 'shut',
        }),
        900,
        2,
      ),
      stand: at(F.dripStand(), 470, 46),
      bed: at(F.hospitalBed({ width: 440, colour: accent }), 262, 84),
      bedside: at(F.cabinet({ width: 110, height: 110, rows: 2, colour: '#F4F7FB' }), 560, 56),
      monitor: at(F.heartMonitor(), 40, 50),
      trolley: at(F.cabinet({ width: 120, height: 120, columns: 2, rows: 2, colour: accent }), 730, 52),
    },
    things: {
      heart: at(
        F.picture('anatomical-heart', { width: 96, height: 104, frame: '#5BB5C9', paper: '#FFFFFF' }),
        650,
        -342,
      ),
      phones: hung('no-mobile-phones', 62, 758, -344),
      clock: at(F.clock({ size: 68, colour: C.teal }), 316, -404),
      xray: hung('x-ray', 88, 210, -330),
      quiet: at(F.poster('安静', { width: 104, height: 60, colour: C.teal }), 90, -400),
      bouquet: onTop('bouquet', 76, 540, -54),
      apple: onTop('red-apple', 42, 596, -54),
      flask: onTop('alembic', 58, 700, -68),
      pills: onTop('pill', 42, 756, -68),
      stethoscope: hung('stethoscope', 76, 818, -130),
      crutch: onFloor('crutch', 150, 648, 74, { turn: 12 }),
      syringe: onFloor('syringe', 66, 820, 124, { turn: 30 }),
      slippers: onFloor('thong-sandal', 56, 398, 130),
      wheelchair: onFloor('manual-wheelchair', 150, 908, 182),
      cat: onFloor('cat', 82, 88, 156),
      plaster: onFloor('adhesive-bandage', 54, 220, 178, { turn: 16 }),
      bin: onFloor('wastebasket', 80, 52, 238),
      fruit: onFloor('basket', 82, 712, 206),
      mummy: onTop('teddy-bear', 66, 330, -46),
      banana: onTop('banana', 50, 700, 156),
      thermometer: onFloor('thermometer', 58, 470, 226, { turn: 80 }),
    },
  }),
};

/** A small supermarket: full shelves, a till, a freezer. */
export const shop: Plan = {
  wall: '#FFE3C2',
  pattern: 'plain',
  floor: '#D8DDEA',
  accent: C.green,
  // The body is a block so that the helper for the shelves can stand before the object that uses
  // it four times. The accent goes to the awning and the counter, so both change together when the
  // plan is given another one.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => {
    // Turns plain pairs of name and size into goods on one shelf board, which keeps the lists
    // below short. The annotated type matters: it makes each pair a tuple, so name is a string and
    // size a number, where a plain array would give both for either. The three boards on the left
    // are set at -296, -200 and -104, each 96 below the last. Their tallest article is 64, so 32
    // are left above it; larger goods would need a wider spacing.
    const board = (things: [string, number][], x: number, y: number, width = 260) =>
      at(
        F.shelf(
          things.map(([name, size]) => on(name, size)),
          { width, colour: '#B9C6DC' },
        ),
        x,
        y,
      );
    // The counter's top is at 60 - 150 = -90, where till, bell, lollipop and fish stand, and the
    // fridge's at 44 - 340 = -296, which carries the cat. The crate's is at 190 - 62 = 128;
    // cabbage and tomato are set at 132, slightly lower, so they seem to sit in it. The eggplant
    // is 52 above the foot of its basket and the duck 98 above that of the trolley. The awning is
    // part of the back, so shelves and posters are never hidden by it, and at 1060 it is made
    // wider than the room it spans.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, tiles, 'check'),
        at(F.awning(1060, accent, '#FFF9EE', 46), 500, -462),
      ],
      furniture: {
        upperShelf: board(
          [
            ['honey-pot', 54],
            ['canned-food', 54],
            ['jar', 56],
            ['salt', 52],
            ['canned-food', 54],
          ],
          168,
          -296,
          290,
        ),
        middleShelf: board(
          [
            ['bread', 60],
            ['croissant', 58],
            ['baguette-bread', 64],
            ['cookie', 50],
          ],
          168,
          -200,
          290,
        ),
        lowerShelf: board(
          [
            ['lotion-bottle', 56],
            ['soap', 48],
            ['roll-of-paper', 54],
            ['sponge', 50],
          ],
          168,
          -104,
          290,
        ),
        fridge: at(F.fridge({ width: 160, height: 340, open: false, colour: '#BDE6F5' }), 900, 44),
        fruit: board(
          [
            ['watermelon', 60],
            ['pineapple', 66],
            ['grapes', 56],
            ['tangerine', 48],
          ],
          640,
          -262,
          280,
        ),
        counter: at(F.counter({ width: 330, height: 150, colour: accent }), 640, 60),
      },
      things: {
        till: onTop('ph:cash-register', 88, 716, -90, { tint: C.red }),
        bell: onTop('bellhop-bell', 42, 640, -90),
        lollipop: onTop('lollipop', 54, 592, -90),
        sale: at(F.poster('今日特价', { width: 150, height: 76, turn: -4 }), 404, -340),
        half: at(F.poster('半价', { width: 84, height: 54, colour: C.orange, turn: 6 }), 412, -250),
        fish: onTop('fish', 56, 530, -90),
        cat: onTop('cat', 78, 900, -296),
        camera: hung('video-camera', 56, 960, -404, { flip: true }),
        basket: onFloor('basket', 86, 330, 92),
        eggplant: onTop('eggplant', 56, 330, 40),
        trolley: onFloor('shopping-cart', 140, 84, 142),
        ducks: onTop('duck', 54, 84, 44),
        crate: at(F.carton({ width: 110, height: 62, colour: WOOD.floor }), 216, 190),
        cabbage: onTop('leafy-green', 62, 200, 132),
        tomato: onTop('tomato', 42, 246, 132),
        crab: onFloor('crab', 62, 430, 206),
        money: onFloor('yen-banknote', 56, 560, 226, { turn: 10 }),
        melon: onFloor('melon', 66, 862, 150),
        pumpkin: onFloor('jack-o-lantern', 78, 936, 190),
        dog: onFloor('dog', 92, 762, 214, { flip: true }),
        sausage: onTop('hot-dog', 50, 700, 228),
      },
    };
  },
};
