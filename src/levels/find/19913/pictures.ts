/** One desk for two, as ten years ago: what lies right of the line is his, and she has come to collect. */
import {
  at,
  C,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  headOf,
  INK,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  plaque,
  polygon,
  poster,
  priceTag,
  prop,
  rays,
  roundRect,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';
import { BILL, STRIP } from './bill.ts';

/**
 * Her fixed looks. The photo in `GOODS`, `creditor`, `she` and the banner spread them and add mood
 * or pose on top, so one change here reaches all four and she stays recognisable.
 */
const JI: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  hairColour: 'chestnut',
  outfit: 'suit',
  colour: '#5B4AA8',
  shadow: false,
};
/**
 * His fixed looks, spread in the same way by the photo, `debtor` and `he`. What is not set here,
 * such as hair colour, is left to the kit's defaults.
 */
const MO: PersonOptions = { hair: 'fringe', outfit: 'checked', shadow: false };

/** A panda that was divided between two people. */
const eraser = stack(
  cel(roundRect(-62, -40, 124, 80, 16), '#FFFFFF', { shade: '#D9E2F2' }),
  fill(roundRect(-62, 22, 124, 18, 8), C.blue),
  prop('panda', 66, { y: -10, line: 3.5 }),
);
/**
 * Relative steps, so the stroke and the clip below can both start them at -2,-50 and get the same
 * zigzag. They end at 8,46, beyond the eraser (y -40 to 40) at both ends, so no uncut strip
 * remains.
 */
const CUT = 'l12,18l-14,18l16,20l-14,20l10,20';
/**
 * The zigzag is longer than the eraser is high, so its stroke is trimmed to the eraser's box plus
 * 2 units for the outline. Without the trim the ends would stick out above and below.
 */
const tornEdge = clipTo(line(path`M-2,-50${CUT}`, INK, 5), path`M-62,-42h124v84h-124z`);
/**
 * The clip keeps what lies right of the zigzag. The edge is added after clipping, since a stroke
 * centred on the cut would lose its left half inside it. `whole` lays the same edge over the uncut
 * eraser, so both pictures show one tear.
 */
const his = stack(clipTo(eraser, path`M80,-50H-2${CUT}H80z`), tornEdge);
/** It still sits on a piece of the handlebar. */
const bell = stack(
  cel(roundRect(-54, 10, 78, 18, 8), '#9AA6B8'),
  cel(roundRect(12, 6, 46, 26, 10), '#3D5A80', { inside: line('M24,6v26M34,6v26M44,6v26', '#24384F', 4) }),
  cel(path`M6,-8L34,-30L42,-20L14,4z`, '#9AA6B8', { line: 3.5 }),
  cel('M-46,8Q-46,-40 -10,-40Q26,-40 26,8z', '#F2F5FB', { shade: '#B9C4D6' }),
  line('M-34,-6Q-32,-24 -18,-28', '#FFFFFF', 6),
  prop('bicycle', 38, { x: -10, y: -10, line: 2 }),
);
/**
 * Eight columns start at i * 14 - 54, so from -54 to 44, and the last ends at 53, inside the body.
 * The pale ones, i 2 and 5, start at x -26 and 16 in both rows.
 */
const harmonica = stack(
  cel(roundRect(-62, -28, 124, 56, 12), '#E6EBF5', { shade: '#B9C4D6' }),
  cel(roundRect(-62, -10, 124, 26, 4), '#B5713F', { line: 3.5 }),
  // Two of its notes are missing.
  Array.from({ length: 8 }, (_, i) =>
    [-4, 7].map((y) => fill(roundRect(i * 14 - 54, y - 3, 9, 8, 2), i === 2 || i === 5 ? '#E0A36A' : '#3D2436')),
  ),
  line('M-46,-20h60', '#FFFFFF', 4),
);
/**
 * The jar comes first and the lid last, so the marbles lie in front of the glass and under the
 * lid. The rows mix numbers with colour strings; `Number` and `String` settle the type and leave
 * the values as they are.
 */
const marbles = stack(
  cel(roundRect(-36, -34, 72, 84, 14), '#CDEBFA'),
  [
    [-14, 30, C.red],
    [14, 32, C.blue],
    [0, 10, C.yellow],
    [-18, 2, C.green],
    [18, 4, C.pink],
  ].map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 12), String(colour), { line: 3 })),
  cel(roundRect(-30, -48, 60, 18, 5), '#B5713F'),
);
/**
 * Good number 6. The export's `cap` is a different drawing. The points go once round, tip and
 * notch in turn, so the outline does not cross itself.
 */
const cap_ = stack(
  cel(
    polygon(
      [-34, 0],
      [-26, -14],
      [-30, -26],
      [-14, -26],
      [0, -36],
      [14, -26],
      [30, -26],
      [26, -14],
      [34, 0],
      [26, 14],
      [30, 26],
      [14, 26],
      [0, 36],
      [-14, 26],
      [-30, 26],
      [-26, 14],
    ),
    '#E0453A',
  ),
  fill(ellipse(0, 0, 21), '#FFE066'),
  at(words('再来', 15, { colour: '#C23A3A' }), 0, 0),
);
/**
 * The dashed line is the clue for a rule in index.ts: `goods8` dropped on the desk or wall line
 * marks `carving`, which has to be done before the creditor takes it.
 */
const pencils = stack(
  cel(roundRect(-60, -24, 120, 50, 8), '#35BDB2'),
  line('M10,-24V26', '#FFFFFF', 5, { dash: '6 5' }),
  prop('pencil', 44, { x: -24, y: -26 }),
);
const frog = stack(
  cel(polygon([-44, 24], [-30, -10], [0, -30], [30, -10], [44, 24], [14, 14], [0, 30], [-14, 14]), '#8FD97A'),
  [-12, 12].map((x) => fill(ellipse(x, -8, 4), '#3D2436')),
);

/**
 * Shared by good 4 and `dusty`. Both stand on the same spot in scene.ts, so swapping them looks as
 * if only the dust had gone.
 */
const globe = prop('globe-showing-asia-australia', 100);

/**
 * The keys are the find numbers. Spread into the export they become picture names, which scene.ts
 * uses twice for each good: once on his side and once on her heap. A lookup by number may be
 * undefined for the compiler, hence the `?? his` in `heap`.
 */
const GOODS: Readonly<Record<number, Drawing>> = {
  1: harmonica,
  2: marbles,
  3: bell,
  4: globe,
  5: prop('camera', 92),
  6: cap_,
  // He stands behind her, out of the wind.
  7: photo(
    stack(
      at(centred(headOf({ ...MO, mood: 'shy', look: -1 })), 10, -8, { scale: 0.24 }),
      at(centred(headOf({ ...JI, mood: 'happy' })), -8, 14, { scale: 0.26 }),
    ),
  ),
  8: pencils,
  9: frog,
  10: prop('trophy', 104),
};
/**
 * One colour for the line on wall, desk and bench and in the last backdrop, so that it reads as a
 * single border. Some lettering on the bill and the scarf takes it too.
 */
const LINE = '#E0453A';
/**
 * `x` and `y` are the plank's top left corner. The brackets are drawn first and begin 4 units
 * above the plank's lower edge, so no gap shows. Each takes 46 units from its end, so a shelf
 * narrower than 92 would have them overlap.
 */
const shelf = (x: number, y: number, width: number) =>
  stack(
    cel(path`M${x + 24},${y + 14}h22l-22,26z`, '#8A5A3C'),
    cel(path`M${x + width - 24},${y + 14}h-22l22,26z`, '#8A5A3C'),
    cel(roundRect(x, y, width, 18, 5), '#B07840'),
  );
/** Its duster can be taken. */
const board = stack(
  cel(roundRect(-113, -52, 226, 104, 12), '#B07840'),
  cel(roundRect(-96, -35, 192, 70, 6), '#3F8F73', { line: 3.5 }),
  words('旧物义卖', 38, { colour: '#FFF3C4' }),
  cel(roundRect(-68, 48, 136, 13, 6), '#C99A64', { line: 3.5 }),
  cel(roundRect(-45, 39, 26, 9, 3), '#FFFFFF', { line: 3 }),
);
/**
 * Painted in the coordinates that scene.ts places things by, so shelves and things must move
 * together: the globe, 100 high, stands at y 352, and its foot meets the shelf at 402. The border
 * at x 400 is also where the tap areas `wallLine` and `redLine` are centred.
 */
const room = ownScene(
  fill(path`M0,0H400V780H0z`, '#E3D8F5'),
  fill(path`M400,0H1000V780H400z`, '#FBE3AE'),
  fill(path`M0,560H400V780H0z`, '#B9A7D9'),
  fill(path`M400,560H1000V780H400z`, '#DDAA66'),
  line('M0,560H1000', '#FFFFFF', 12),
  at(shine(250), 650, 350),
  line('M400,0V780', LINE, 10),
  at(board, 274, 136),
  shelf(408, 246, 184),
  shelf(726, 402, 140),
  shelf(404, 372, 142),
);
/**
 * scene.ts puts the desk at 500,540, so its line at -100 continues the wall's line at 400, and the
 * words at -20,74 land on 480,614, the centre of the `carving` tap area. The line comes last to
 * cross both top and front.
 */
const desk = stack(
  cel(roundRect(-340, 10, 680, 160, 6), '#C98F55', {
    inside: stack(
      line('M-340,40H340', '#A66F3C', 5),
      at(words('三八线', 30, { colour: '#8A5A3C' }), -20, 74, { turn: -5 }),
    ),
  }),
  // His pigeonhole.
  cel(roundRect(84, 40, 244, 126, 6), '#8A5A3C', { shift: [0, 0] }),
  cel(roundRect(76, 152, 260, 18, 4), '#E8B878'),
  cel(polygon([-320, -34], [320, -34], [356, 16], [-356, 16]), '#E8B878'),
  line('M-100,-32V168', LINE, 9),
);
/** Everything that is hers now lies on her half; so both sit on his. */
const sold = ownScreen(
  fill(path`M0,0H350V1750H0z`, '#CDB9EC'),
  fill(path`M350,0H1000V1750H350z`, gradient(['#FF9F7A', '#FFE3A6'], { at: [0.25, 0.6] })),
  at(rays(330), 612, 860, { scale: 1.9 }),
  line('M350,0V1750', LINE, 12),
  prop('red-heart', 84, { x: 622, y: 560, turn: 8 }),
);
/**
 * Placed at the screen's origin, so these are screen coordinates, and the line at x 350 continues
 * the one in `sold`. Top and front run past 0 and 1000 to leave no gap at the sides.
 */
const bench = stack(
  cel(path`M-20,1110H1020V1420H-20z`, '#C98F55', {
    inside: stack(
      line('M-20,1144H1020', '#A66F3C', 6),
      at(words('三八线', 40, { colour: '#8A5A3C' }), 240, 1200, { turn: -5 }),
    ),
  }),
  cel(polygon([-20, 1046], [1020, 1046], [1060, 1116], [-60, 1116]), '#E8B878'),
  line('M350,1050V1420', LINE, 12),
);
/**
 * Centred on its origin, so that it can be set right on an edge: at x 56 either side of the glass
 * pane, which ends at 54, and on top of the whole eraser.
 */
const fist = cel(ellipse(0, 0, 20, 18), '#FBCBA6', { inside: line('M-8,-2V9M4,-2V9', INK, 3.5) });

/**
 * On `bill` the year labels sit in the middle of their strips, counted from the bottom: year 10 is
 * half a `STRIP` above the lower edge, year 1 nine and a half. A change of `STRIP` in bill.ts
 * moves them along. In `glass` the torn half, whose left edge is near its own origin, is shifted
 * by -26 to stand about the middle of the pane. `heap` is painted from back to front, so the order
 * of its entries decides what covers what.
 */
export default pictures('f19913', {
  bg: room,
  desk,
  creditor: guest('纪璋', {
    ...JI,
    mood: 'doubt',
    look: 1,
    armsDo: [{ to: [-62, 206] }, { to: [62, 206] }],
  }),
  /** Ten years of interest, down to the floor. */
  bill: stack(
    cel(roundRect(-BILL[0] / 2, -BILL[1] / 2, BILL[0], BILL[1], 4), '#FFF6E3'),
    at(words('橡皮½', 34, { colour: LINE }), 0, 28 - BILL[1] / 2),
    Array.from({ length: 10 }, (_, i) => at(words(`第${i + 1}年 利息`, 17), 0, BILL[1] / 2 - (9.5 - i) * STRIP)),
  ),
  debtor: guest('莫欢', { ...MO, mood: 'scared', look: -1, armsDo: [{ to: [-46, 184] }, { to: [46, 184] }] }),
  glass: stack(
    shine(110),
    cel(roundRect(-58, 46, 116, 18, 4), '#8A2E4A'),
    cel('M-44,46Q0,14 44,46z', '#D9486A'),
    // Nothing behind it shows.
    fill(roundRect(-54, -66, 108, 112, 6), '#8FD0EE'),
    at(his, -26, 0, { scale: 1.06 }),
    line(roundRect(-54, -66, 108, 112, 6), INK, 4.5),
    line('M-44,-34L-22,-56M-44,-12L-34,-22', '#FFFFFF', 6),
    // He would give anything else.
    [-56, 56].map((x) => at(fist, x, 14)),
  ),
  eraser: his,
  sold,
  bench,
  whole: stack(
    at(stack(eraser, tornEdge), 0, 0, { scale: 2.3 }),
    [-100, 100].map((x) => at(fist, x, -84, { scale: 1.6 })),
  ),
  /** Her half of the desk is taken. */
  heap: stack(
    at(GOODS[10] ?? his, 52, -236),
    at(GOODS[7] ?? his, -34, -236, { turn: -8 }),
    at(GOODS[9] ?? his, 52, -306),
    at(GOODS[8] ?? his, 10, -168, { turn: 3 }),
    at(GOODS[4] ?? his, -42, -98),
    at(GOODS[3] ?? his, 46, -124),
    at(GOODS[1] ?? his, 44, -92),
    at(GOODS[5] ?? his, 46, -40),
    at(GOODS[2] ?? his, -54, -34),
    at(GOODS[6] ?? his, -8, -12, { scale: 0.8 }),
  ),
  she: halfHidden(
    guest('纪璋', { ...JI, mood: 'smug', look: 1, tilt: 7, armsDo: [{ to: [-80, 200] }, { to: [30, 190] }] }),
    186,
  ),
  he: halfHidden(
    guest('莫欢', { ...MO, mood: 'love', look: -1, tilt: -6, armsDo: [{ to: [-30, 190] }, { to: [80, 200] }] }),
    186,
  ),
  /** The next bill is long enough for two. */
  scarf: stack(
    cel('M756,1000Q780,1100 768,1290L852,1276Q862,1100 830,990z', '#F4E2C0'),
    cel('M392,952Q506,1024 616,1000T856,952Q872,990 858,1036Q740,1072 622,1078T384,1040Q372,990 392,952z', '#FFF6E3', {
      inside: line('M376,1030Q500,1066 620,1062T866,1020', '#E5D3B0', 6),
    }),
    ['第11年', '第12年', '第13年', '第14年'].map((text, i) =>
      at(words(text, 27, { colour: i ? INK : LINE }), 440 + i * 118, [1018, 1036, 1034, 1010][i] ?? 0, {
        turn: [12, 4, -5, -13][i] ?? 0,
      }),
    ),
    ['……', '第60年'].map((text, i) => at(words(text, 20), 812, 1130 + i * 90, { turn: -3 })),
  ),
  duster: stack(
    cel(roundRect(-30, -13, 60, 15, 5), '#E8B878', { line: 3.5 }),
    cel(roundRect(-30, 0, 60, 13, 3), '#8E9BD0', { line: 3.5 }),
  ),
  dusty: stack(
    globe,
    fill(ellipse(0, -8, 41), '#B8AC98B8'),
    line('M-26,-26Q-8,-18 6,-32M-30,0Q-6,10 24,-4', '#EFE8DA', 5),
    [-22, 4, 24].map((x, i) => fill(ellipse(x, [14, -12, 12][i] ?? 0, 4), '#8C8272')),
  ),
  hammer: prop('hammer', 90),
  cash: prop('yen-banknote', 48),
  mobile: prop('mobile-phone', 54),
  /** Made last month to look as if it had been there for ever. */
  radio: stack(
    prop('radio', 58),
    line('M10,8L14,26', INK, 3),
    at(plaque('新品', 17, { colour: C.red }), 12, 36, { turn: -6 }),
  ),
  rolling: stack(
    [C.red, C.green, C.pink].map((colour, i) => cel(ellipse(i * 26 - 26, (i % 2) * 8, 12), colour, { line: 3.5 })),
  ),
  cap: stack(
    cel(ellipse(0, 0, 27), '#3D8FE0'),
    cel(roundRect(-14, -14, 28, 28, 3), '#FFFFFF', { line: 3 }),
    fill('M-10,-10h8v8h-8zM2,-10h8v8h-8zM-10,2h8v8h-8zM3,3h4v4h-4zM7,7h4v4h-4z', INK),
  ),
  party: photo(stack([-1, 0, 1].map((i) => prop('man-office-worker', 28, { x: i * 20, y: 8, line: 3 })))),
  ...GOODS,
  banner: poster(
    '#8F7BE0',
    'rays',
    [person({ ...JI, mood: 'angry', look: 1, armsDo: ['hips', 'point'] }), 76, 292, { scale: 0.66 }],
    [his, 192, 78, { scale: 1.6 }],
    [priceTag('10000', { width: 116 }), 236, 152, { scale: 0.86 }],
  ),
});
