/** One small shop, four trades: pigeonholes for anything, books, clothes, and a chair for whoever wants to look different. */
import { at, C, cel, type Drawing, fill, mix, prop, roundRect, stack, WALL, WOOD, words } from '../../draw/index.ts';
import { priceTag } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** Without goods of the level the holes are full of what nobody collects. */
const UNCLAIMED = [
  'wrench',
  'light-bulb',
  'alarm-clock',
  'umbrella',
  'radio',
  'trophy',
  'top-hat',
  'violin',
  'telephone',
  'locked',
  'crystal-ball',
  'roller-skate',
  'abacus',
  'toolbox',
  'camera',
  'trumpet',
  'hammer',
  'teddy-bear',
  'electric-plug',
  'boxing-glove',
  'magnet',
  'goggles',
  'battery',
  'mouse-trap',
];

/** Left and right of the middle there are twelve holes each; given things fill them from eye level on, the nearest first. */
function shelved(goods: readonly Drawing[]): [left: (Drawing | null)[], right: (Drawing | null)[]] {
  // Position in this list is the rank of a thing, the value is its hole: 0 to 11 on the left, 12
  // to 23 on the right, written as 12 plus the place there. Sides alternate, so few goods still
  // look balanced. With three holes in a row, left 5 and right 3 lie in the second row, both
  // beside the middle. Each of the 24 numbers may occur just once, or a later thing would replace
  // an earlier one.
  const order = [
    5,
    12 + 3,
    8,
    12 + 6,
    4,
    12 + 4,
    7,
    12 + 7,
    2,
    12 + 0,
    3,
    12 + 5,
    6,
    12 + 8,
    1,
    12 + 1,
    0,
    12 + 2,
    11,
    12 + 9,
    10,
    12 + 10,
    9,
    12 + 11,
  ];
  // Empty holes are null rather than left out, so both halves keep twelve entries and a thing's
  // index still tells its place.
  const holes: (Drawing | null)[] = Array.from({ length: 24 }, () => null);
  // Things are taken in the order given: three goods land in holes 5, 15 and 8, which is two on
  // the left and one on the right.
  goods.forEach((thing, i) => {
    // From the 25th thing on there is no entry, and `hole` is undefined.
    const hole = order[i];
    // The test is against undefined because 0 is a real hole; a plain truth test would lose the
    // seventeenth thing. Surplus goods are dropped without an error.
    if (hole !== undefined) holes[hole] = thing;
  });
  // The right half starts counting at 0 again, so hole 15 becomes place 3 there. That is why the
  // list above adds 12 for the right side.
  return [holes.slice(0, 12), holes.slice(12)];
}

/** Hardware, second hand, pawn, parcels or lost property: give it `signs` and up to 24 `goods`. */
const shelves: Plan = {
  wall: '#F2D3A4',
  pattern: 'plain',
  floor: '#C99A76',
  accent: '#4F7FC0',
  // `signs[0]` goes on the board above the doorway and `signs[1]` on its curtain; each has its own
  // fallback, so a level may give only the first. `goods` decides what fills the pigeonholes.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, signs, goods }) => {
    // Index 9 is 'locked', which is left out, so 23 things remain and the last hole in the filling
    // order, the twelfth on the right, stays empty. The filter goes by position: putting a name in
    // front of it in the list would drop a different one.
    const usual = UNCLAIMED.filter((_, i) => i !== 9).map((name) => on(name, 62));
    // Given goods replace the usual ones altogether and aren't mixed with them: a single thing
    // leaves 23 holes empty. Only an empty list brings the unclaimed things back.
    const [left, right] = shelved(goods.length ? goods : usual);
    // The doorway is built from matching numbers: the dark opening runs from x 396 to 604, which
    // is the curtain's width of 208, and the rail around it is 18 wide on each side. The counter
    // stands at y 92 and is 150 high, so its top is at -58 and what stands on it is set at about
    // -56. The goose at 100 likewise rests on the crate (176 less 78 is 98). Change a height and
    // these have to follow.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, boards),
        cel('M396,0V-330h208V0z', mix(colour, '#3B2A63', 0.55), { line: 4, shift: [0, 16] }),
        cel('M378,0V-348h244V0h-18V-330H396V0z', WOOD.rail),
      ],
      fixed: {
        curtain: at(F.doorCurtain({ width: 208, height: 196, colour: accent, text: signs[1] ?? '内' }), 500, -326),
        sign: at(F.shopSign(signs[0] ?? '什么都有'), 500, -400),
      },
      furniture: {
        shelfLeft: at(F.pigeonholes({ goods: left, cell: [108, 100] }), 190, -40),
        shelfRight: at(F.pigeonholes({ goods: right, cell: [108, 100] }), 810, -40),
        counter: at(F.counter({ width: 640, height: 150, colour: '#A9683F', cloth: '#E9B878' }), 500, 92),
        lamp: at(F.tableLamp({ on: lampsBurn(), colour: '#3F9F7F' }), 220, -54),
      },
      things: {
        till: onTop('ph:cash-register', 92, 738, -56, { tint: C.red }),
        bell: onTop('bellhop-bell', 44, 610, -56),
        cat: onTop('cat', 78, 302, -56),
        tag: at(priceTag('非卖品', { width: 96, turn: 6 }), 364, -34),
        debts: at(F.poster('概不赊账', { width: 132, height: 46, colour: '#C2543F', turn: -2 }), 500, 26),
        mouse: onFloor('mouse', 50, 900, 112, { flip: true }),
        ladder: at(F.ladder({ height: 300, lean: -46 }), 944, 80),
        crate: at(F.carton({ width: 120, height: 78 }), 92, 176),
        goose: onTop('goose', 78, 92, 100),
        umbrellas: onFloor('closed-umbrella', 110, 900, 206, { turn: 10 }),
        bicycle: onFloor('bicycle', 150, 250, 246),
        receipt: onFloor('receipt', 48, 640, 214, { turn: 14 }),
        coin: onFloor('coin', 38, 470, 236),
        scale: onTop('balance-scale', 74, 428, -56),
        stool: at(F.stool({ colour: accent }), 794, 226),
        glasses: onTop('glasses', 46, 794, 112),
        fan: hung('folding-hand-fan', 56, 668, -60),
        ball: onFloor('soccer-ball', 54, 380, 190),
        key: hung('old-key', 46, 900, 30, { turn: 20 }),
        boot: onFloor('hiking-boot', 54, 556, 242),
        fly: hung('fly', 38, 590, 10),
      },
      lights: [at(glow(230), 220, -130)],
    };
  },
};

/** Tall shelves, a ladder, a reading table under a green lamp. */
const books: Plan = {
  wall: '#EBD3B0',
  pattern: 'panel',
  floor: '#B9805A',
  accent: '#4E9A78',
  // Things on furniture are placed by subtraction: the table at y 196 is 100 high, so lamp, books
  // and cup are set at 98; the shelves at 34 are 470 high, so owl, globe and worm sit at -434. The
  // glow shares the lamp's x of 214 and must move with it. `accent` colours curtain, seat cloth,
  // lamp, clock and one poster, so changing it once keeps them alike.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, signs }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      window: at(F.window({ width: 190, height: 190, curtain: accent }), 500, -290),
      sign: at(F.shopSign(signs[0] ?? '慢慢看书店', { width: 270, colour: '#5F7F5A' }), 500, -452),
    },
    furniture: {
      shelfLeft: at(F.bookshelf({ width: 230, height: 470, rows: 6, colour: WOOD.dark }), 116, 34),
      shelfRight: at(F.bookshelf({ width: 230, height: 470, rows: 6, colour: WOOD.dark }), 884, 34),
      ladder: at(F.ladder({ height: 400, lean: 74 }), 736, 78),
      seat: at(F.counter({ width: 250, height: 84, colour: '#A9683F', cloth: accent }), 500, 30),
      rug: at(F.rug({ width: 520, height: 112, colour: '#C8616B' }), 490, 170),
      table: at(F.table({ width: 250, height: 100, colour: WOOD.table }), 280, 196),
      lamp: at(F.tableLamp({ on: lampsBurn(), colour: accent }), 214, 98),
    },
    things: {
      cushion: at(F.cushion(62, C.yellow, 8), 584, -76),
      cat: onTop('cat', 84, 452, -50),
      heap: onTop('books', 78, 330, 98),
      tea: onTop('teacup-without-handle', 42, 272, 98),
      chained: at(chainedBook(), 660, -96),
      owl: onTop('owl', 70, 74, -434),
      globe: onTop('globe-showing-asia-australia', 66, 838, -434),
      worm: onTop('worm', 46, 930, -434),
      note: at(F.poster('只看不买 五元', { width: 150, height: 44, colour: '#B5713F', turn: -3 }), 316, -330),
      clock: at(F.clock({ size: 66, colour: accent }), 316, -410),
      quiet: at(F.poster('嘘', { width: 56, height: 56, colour: accent, turn: 5 }), 684, -410),
      heapLeft: onFloor('books', 92, 62, 150),
      heapRight: onFloor('books', 84, 926, 128),
      mouse: onFloor('mouse', 50, 850, 140),
      glasses: onFloor('glasses', 50, 590, 178),
      open: onFloor('open-book', 74, 470, 222, { turn: -6 }),
      scroll: onFloor('scroll', 62, 760, 206, { turn: 10 }),
      boots: onFloor('womans-boot', 62, 684, 118),
      globeFallen: onFloor('bookmark-tabs', 52, 860, 234),
      plant: onFloor('potted-plant', 112, 64, 248),
      umbrella: onFloor('closed-umbrella', 100, 946, 244, { turn: 8 }),
    },
    lights: [at(glow(190), 214, 40)],
  }),
};

/** A book in chains: whoever opens it has to read it. */
function chainedBook(): Drawing {
  // The book stands on y 0 and is 96 high, so `books` can set it down like any other thing. The
  // darker spine takes the 12 units from x -38, which leaves a cover from -26 to 38 with its
  // middle at 6; the title is therefore at x 5 and not at 0. The chains come last in the stack so
  // that they cross the cover and title.
  return stack(
    cel(roundRect(-38, -96, 76, 96, 6), '#7A3F6B', { inside: fill('M-38,-96h12v96h-12z', '#5E2E58') }),
    at(words('别翻', 26, { colour: '#FFE08A' }), 5, -66),
    prop('chains', 60, { y: -28, line: 3.5 }),
  );
}

/** A rail, a cubicle with a curtain, a mirror that flatters, a dummy. */
const clothes: Plan = {
  wall: WALL.rose,
  pattern: 'stripe',
  floor: '#E7B98F',
  accent: '#E5566F',
  // The cubicle and its curtain share the point 700, 24 and must be moved together;
  // `leaf('curtain')` hands the curtain its state. The pendant hangs at y -474 and its cord is
  // what remains up to the frame's top: with `frame.up` at 600 that is 126, and a frame lower than
  // 474 would make it negative. Shoes and paw prints stand 36 to either side of the cubicle's
  // middle. The bag lies 112 above the stool's foot, and the socks at 130 rest on the box, whose
  // top is at 190 less 62, or 128.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, signs, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      window: at(F.window({ width: 150, height: 190, grid: false }), 116, -300),
      sign: at(F.shopSign(signs[0] ?? '正好是你的码', { width: 290, colour: accent }), 430, -440),
      pendant: at(F.pendant({ on: lampsBurn(), colour: '#FFF3D0', cord: frame.up - 474 }), 680, -474),
    },
    furniture: {
      shelf: at(F.shelf([on('top-hat', 60), on('handbag', 62), on('womans-hat', 62)], { width: 230 }), 372, -306),
      rail: at(F.clothesRail({ width: 290 }), 340, 40),
      cubicle: at(F.cubicle(), 700, 24),
      curtain: at(F.cubicleCurtain({ colour: accent, leaf: leaf('curtain') }), 700, 24),
      mirror: at(F.tallMirror({ height: 310 }), 900, 56),
      dummy: at(F.dummy({ colour: '#6FB9F2' }), 112, 70),
      rug: at(F.rug({ width: 420, height: 104, colour: '#9C8CE0' }), 560, 176),
    },
    things: {
      flatters: at(F.poster('显瘦', { width: 78, height: 46, colour: C.teal, turn: 6 }), 900, -290),
      sunglasses: hung('sunglasses', 50, 112, -206),
      feet: onFloor('mans-shoe', 52, 664, 34),
      paws: onFloor('paw-prints', 50, 736, 38),
      sale: at(F.poster('最后三天 第八年', { width: 190, height: 50, colour: '#F0863A', turn: -4 }), 124, -432),
      stool: at(F.stool({ colour: accent }), 500, 104),
      bag: onTop('shopping-bags', 74, 500, -8),
      cat: onFloor('cat', 84, 250, 128),
      tape: onFloor('straight-ruler', 54, 820, 124, { turn: 20 }),
      heels: onFloor('high-heeled-shoe', 58, 410, 122),
      boots: onFloor('womans-boot', 64, 196, 104),
      box: at(F.carton({ width: 100, height: 62 }), 66, 190),
      socks: onTop('socks', 52, 66, 130),
      scarf: onFloor('scarf', 74, 930, 166, { turn: 12 }),
      trousers: onFloor('jeans', 74, 300, 224, { turn: 80 }),
      hanger: onFloor('scissors', 48, 566, 236, { turn: 40 }),
      yarn: onFloor('yarn', 52, 740, 236),
      mouse: onFloor('mouse', 46, 846, 232),
      gloves: onFloor('gloves', 54, 180, 240),
      crown: onTop('crown', 52, 640, -366),
    },
    lights: [at(glow(150), 680, -390)],
  }),
};

/** One chair before a mirror: hair, beauty or massage. */
const chair: Plan = {
  wall: '#BFE3DE',
  pattern: 'stripe',
  floor: '#E9E2EE',
  accent: '#E5566F',
  // Ledge, mirror, chair, sign and glow line up on x 500, so the chair at y 160 stands straight
  // before the mirror. The ledge at 16 is 128 high, which gives -112 for what stands on it. The
  // two pictures are 84 wide with centres at 860 and 952, leaving a gap of 8, and the poster below
  // them sits at 906, halfway between. Only the sign's words come from the level; this plan reads
  // neither `goods` nor `leaf`.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, signs }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: {
      window: at(F.window({ width: 130, height: 170, curtain: '#FFD27A' }), 106, -300),
      sign: at(F.shopSign(signs[0] ?? '就剪一厘米', { width: 250, colour: '#3E7F8F' }), 500, -452),
      mirror: at(F.bulbMirror({ width: 330, height: 230 }), 500, -270),
    },
    furniture: {
      ledge: at(F.worktop({ width: 400, height: 128, colour: '#7CC7C0' }), 500, 16),
      basin: at(F.washbasin({ width: 150 }), 248, 40),
      pole: at(F.barberPole(140), 730, -300),
      sofa: at(F.sofa({ width: 250, colour: '#F0B25C' }), 866, 60),
      trolley: at(F.trolley({ colour: accent, top: [on('scissors', 46), on('lotion-bottle', 48)] }), 700, 130),
      chair: at(F.barberChair({ colour: accent }), 500, 160),
    },
    things: {
      perfume: onTop('lotion-bottle', 54, 360, -112),
      comb: onTop('razor', 46, 640, -112),
      dryer: onTop('ph:hair-dryer', 66, 590, -112, { tint: C.purple }),
      before: at(F.picture('poodle', { width: 84, height: 90, frame: C.teal }), 860, -330),
      after: at(F.picture('rat', { width: 84, height: 90, frame: C.teal, turn: 3 }), 952, -330),
      arrow: at(F.poster('剪前 剪后', { width: 150, height: 38, colour: C.teal }), 906, -256),
      cat: onTop('cat', 78, 820, -22),
      magazine: onTop('newspaper', 52, 914, -16, { turn: -8 }),
      lock: onFloor('wavy-dash', 50, 420, 196, { turn: 20 }),
      lockSmall: onFloor('curly-loop', 46, 590, 210, { turn: -20 }),
      broom: onFloor('broom', 150, 346, 150, { turn: -12 }),
      bottle: onTop('soap', 44, 196, -130),
      duck: onTop('duck', 48, 290, -132),
      plant: onFloor('potted-plant', 130, 62, 110),
      wig: onFloor('guide-dog', 88, 176, 210),
      bin: onFloor('wastebasket', 78, 300, 232),
      hat: onFloor('billed-cap', 56, 800, 132),
      ruler: onFloor('straight-ruler', 64, 770, 226, { turn: 30 }),
      mirrorSmall: onFloor('mirror', 64, 904, 220),
      fan: onFloor('thread', 44, 64, 226),
      fish: hung('tropical-fish', 46, 248, -290),
    },
    lights: [at(glow(260, '#FFF0C0'), 500, -300)],
  }),
};

/**
 * The keys contain a dot and so need their quotes. They are plain strings and don't nest:
 * importers get four separate plans that share nothing but the helpers above.
 */
export default {
  'smallShop.shelves': shelves,
  'smallShop.books': books,
  'smallShop.clothes': clothes,
  'smallShop.chair': chair,
};
