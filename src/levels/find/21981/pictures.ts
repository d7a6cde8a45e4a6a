/** A rented room on moving day, after a night shift; the tenant sleeps through the inspection. */
import {
  at,
  boxBed,
  C,
  card,
  cast,
  cel,
  centred,
  curled,
  type Drawing,
  ellipse,
  fill,
  framed,
  fridge,
  head,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  path,
  person,
  phone,
  photo,
  pictures,
  prop,
  repaired,
  rod,
  roundRect,
  SKINS,
  shade,
  slipper,
  stack,
  stool,
  tillRoll,
  torn,
  words,
} from '../../../../kit/index.ts';

/**
 * Hands the drawing back as it is; picture 11 keeps the size its parts give it.
 */
const zoomed = (drawing: Drawing) => drawing;
/**
 * Centred on its origin, with a rim 16 wide on all four sides. The room hangs it at 786, 210,
 * which is also where the scene puts find 5, so the two must move together.
 */
const frame = stack(
  cel(roundRect(-62, -74, 124, 148, 8), '#B5713F'),
  cel(roundRect(-46, -58, 92, 116, 4), '#BFE6F8', { line: 3.5 }),
  prop('cat-face', 66),
);
/**
 * Serves twice: at full size as picture 9, and at 0.3 among the traces. There the half width of 62
 * shrinks to about 19, so around x 386 it ends just inside the window pane, whose edge is at 406.
 */
const smile = stack(
  fill(ellipse(0, 0, 62, 54), '#FFFFFF', { opacity: 0.55 }),
  line('M-24,-12v-8M24,-12v-8M-30,10Q0,38 30,10', '#5F98C4', 9),
);
/**
 * Two mirrored pages that meet at x 0. Only the left one has lines, six of them from y -110 to
 * 110; the scene lays the slip at x 90, on the blank page.
 */
const openBook = stack(
  cel('M-280,-170Q-140,-210 0,-160V180Q-140,130 -280,170z', '#FFF6E3'),
  cel('M280,-170Q140,-210 0,-160V180Q140,130 280,170z', '#FFF6E3'),
  line([0, 1, 2, 3, 4, 5].map((i) => path`M-240,${i * 44 - 110}H-50`).join(''), '#C9B4A0', 7),
);
/**
 * Seven rows, 66 apart and 54 high, so 12 stays free between them; together they take 260 by 450,
 * a little less than the 300 by 480 of the scene's 'alarms' node. Text and bell sit 27 below a
 * row's top, in its middle. The count of rows must match the list of words: an eighth would stay
 * blank.
 */
const clocks = stack(
  phone([], { height: 620 }),
  [0, 1, 2, 3, 4, 5, 6].map((i) => [
    cel(roundRect(-130, i * 66 - 236, 260, 54, 12), '#FFFFFF', { line: 3 }),
    at(
      words(['六点', '六点一分', '六点二分', '六点三分', '六点四分', '真的起了', '最后一次'][i] ?? '', 29),
      -24,
      i * 66 - 209,
    ),
    prop('alarm-clock', 36, { x: 96, y: i * 66 - 209, line: 3 }),
  ]),
);

/** What the lens makes large: breath on the glass, lines on the fridge, a hair, a ring, a dent. */
const traces = stack(
  at(smile, 386, 298, { scale: 0.3 }),
  line('M566,372h18M566,382h18M566,392h18', '#E0453A', 4),
  line('M656,628q6,-12 12,0t12,-4', '#F28C28', 4),
  line(ellipse(404, 640, 17, 5), '#8A5A3C', 4),
  fill(ellipse(562, 627, 20, 6), '#9B2F3A'),
);
/**
 * The origin is the middle of the bottom edge, so cartons stack by their heights: the one at y 576
 * is 96 high and ends at 480, just where the one above it stands. Whoever changes a height must
 * shift all that stands on it. Without a word there is no label.
 */
const carton = (w: number, h: number, word = '') =>
  stack(
    cel(roundRect(-w / 2, -h, w, h, 4), '#D9A566', {
      inside: stack(
        fill(roundRect(-13, -h, 26, h * 0.4, 0), '#F0D9B0'),
        line(path`M${w * 0.24},${-h * 0.2}h${w * 0.14}`, '#8A5A3C', 5),
      ),
    }),
    word && at(words(word, 26, { colour: '#8A5A3C' }), 0, -h * 0.36),
  );
/**
 * The thread starts 90 above the origin, so at 910, 150 in the room it hangs from y 60. The
 * scene's innocent 'spider' uses the same place.
 */
const spider = stack(line('M0,-90V-16', INK, 4), prop('spider', 54));
/**
 * Hangs at 496, 170, just above the pale patch that starts at about 180. The scene repeats this
 * place for the innocent 'nail', and find 12 lies in the middle of the patch at 496, 240.
 */
const nail = stack(
  fill(ellipse(-10, 14, 9, 7), '#5F8F86'),
  line('M-14,20l-10,14M-4,22l2,14', '#5F8F86', 4),
  rod('M-10,14V4Q-8,-10 10,-10', '#8A84A0', 7, { line: 3.5 }),
  rod('M12,-22V4', '#8A84A0', 8, { line: 3.5 }),
);
/**
 * Left wall, then right wall; the closing picture uses the first again as its background. As a
 * constant tuple, both entries are known to be there, so neither needs a fallback.
 */
const WALLS = ['#B4DDD2', '#93C6BC'] as const;
/** Two walls, and cartons that go up the corner like stairs. */
const corner = ownScene(
  fill('M0,0H610V470L0,560z', WALLS[0]),
  fill('M1000,0H610V470L1000,560z', WALLS[1]),
  line('M610,0V470M0,560L610,470L1000,560', shade(WALLS[1], 0.3), 7),
  fill('M0,560L610,470L1000,560V780H0z', '#C9966A'),
  line('M0,640L700,490M0,730L860,526M160,780L960,560M420,780L1000,640', '#B37F56', 5),
  // A picture hung here for three years.
  fill('M452,180L540,176V296L452,304z', '#D6F0E6'),
  cel(roundRect(236, 130, 186, 216, 8), '#FFF6E6', { inside: fill(roundRect(252, 146, 154, 184, 4), '#BFE6F8') }),
  line('M329,146V330M252,238H406', '#FFF6E6', 10),
  cel(roundRect(222, 344, 214, 22, 6), '#FFF6E6'),
  at(frame, 786, 210, { scale: 0.8 }),
  at(fridge({ width: 120, height: 256 }), 560, 546),
  at(carton(124, 96, '碗'), 800, 480),
  at(carton(124, 96, '锅'), 800, 576),
  at(carton(130, 100, '杂'), 800, 676),
  at(carton(120, 92, '书'), 676, 584),
  at(carton(126, 96, '衣'), 676, 680),
  at(carton(150, 60), 426, 704),
  at(stool({ width: 70 }), 562, 704),
  at(stack(at(slipper(66, C.blue), -28, 0), at(slipper(66, C.blue), 24, 12)), 300, 660),
  at(prop('closed-book', 64, { turn: 12 }), 206, 690),
  at(spider, 910, 150),
  at(nail, 496, 170),
  traces,
  at(prop('mobile-phone', 52, { turn: 70 }), 466, 636),
);

/** The way of the bill through the room, a piece longer with each find. */
const WAY = [
  [634, 376],
  [650, 440],
  [634, 494],
  [612, 516],
  [624, 552],
  [600, 588],
  [560, 596],
  [500, 566],
  [470, 600],
  [500, 660],
  [440, 690],
  [350, 640],
  [290, 560],
] as const;
/**
 * Every strip gets the same frame, as large as the room, however short its paper is. That is why
 * the scene can put all twelve at one spot, 500, 390, the middle of 1000 by 780, and the paper
 * still lies in the right place.
 */
const strip = (places: readonly (readonly [number, number])[]) =>
  framed(tillRoll({ along: places, width: 36 }), 0, 0, 1000, 780);
/**
 * Thirteen points make twelve strips, each holding the whole way so far: bill1 runs through the
 * first two points, bill12 through all thirteen. They replace one another and don't add up, so one
 * is active at a time. The scene counts on exactly twelve.
 */
const bills = Object.fromEntries(WAY.slice(1).map((_, i) => [`bill${i + 1}`, strip(WAY.slice(0, i + 2))]));
const TAN = SKINS.tan;
/** The sole of a foot that the quilt does not reach. */
const sole = stack(
  cel(ellipse(26, -64, 17, 20), TAN),
  [
    [2, -70, 12],
    [-16, -64, 10],
    [-31, -54, 9],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r, r * 1.2), TAN)),
  cel('M-38,-34C-40,-62 44,-66 44,-30C44,0 30,10 30,30C30,58 -22,58 -24,28C-24,6 -36,-8 -38,-34z', TAN),
);
/**
 * Five of the deductions, with the same sums as the prices in index.ts: finds 1, 2, 4, 5 and 6.
 * All twelve prices add up to 3000, the deposit, hence the balance of 0 below. Label and wide
 * blanks make five full-width characters in each row, which keeps the sums in line. Rows are 38
 * apart from y 146; a sixth would come to 336 and run into the balance at 344.
 */
const ROWS = ['杯印　　　100', '身高　　　200', '塌床　　　500', '眨眼画　　200', '散步鞋　　300'];

/**
 * Numbered pictures belong to the finds, named ones to figures, views and props that the scene
 * asks for by name. In the quilt the order of drawing matters: the soles come after the cloth, and
 * the foot board last, over the heels. The hem is 14 zigzags of 36 each, 504 in all, which leads
 * from x 252 to -252; another count would miss the left corner.
 */
export default pictures('f21981', {
  bg: corner,
  ...bills,
  /** He won't leave: what he owes keeps him warm, down to the ankles. */
  quilt: ownScreen(
    WALLS[0],
    fill('M0,1010H1000V1750H0z', '#C9966A'),
    line('M0,1010H1000', shade(WALLS[1], 0.3), 8),
    line('M60,1140H1000M0,1260H1000M300,1010L180,1400M700,1010L860,1400', '#B37F56', 5),
    cel(roundRect(160, 520, 200, 230, 8), '#FFF6E6', { inside: fill(roundRect(178, 538, 164, 194, 4), '#3E4A8C') }),
    at(prop('crescent-moon', 70), 230, 610),
    line('M260,538V732M178,635H342', '#FFF6E6', 11),
    at(frame, 790, 620, { turn: 6 }),
    at(
      person({ ...LOOKS.zhongLi, mood: 'calm', look: 1, pose: 'hold', holds: [undefined, prop('bubble-tea', 60)] }),
      196,
      1200,
      { scale: 0.84 },
    ),
    at(
      stack(
        cel('M-250,-70Q-250,-150 -170,-150H170Q250,-150 250,-70V300H-250z', '#A8623A', {
          inside: line('M-206,-60Q-206,-108 -160,-108H160Q206,-108 206,-60', '#8A4A2A', 8),
        }),
        cel('M-226,90H226L262,520H-262z', '#F7F1E6'),
        cel(roundRect(-150, -40, 300, 150, 60), '#FFFFFF', { shade: '#D9E4F0' }),
        at(centred(headOf({ ...LOOKS.rider, mood: 'sleep', shadow: false })), 0, 20, { scale: 1.1 }),
        cel(
          `M-214,112Q-110,84 0,104Q110,124 214,92L252,420${Array.from({ length: 14 }, (_, i) => `l-18,${i % 2 ? -14 : 14}l-18,${i % 2 ? 14 : -14}`).join('')}z`,
          '#FFFFFF',
          { shade: '#DCD4E8', inside: line('M-150,100Q-130,260 -190,440M150,110Q140,260 196,440', '#EAE4F2', 14) },
        ),
        ROWS.map((text, i) => at(words(text, 36, { colour: '#7A6A8C' }), 0, 146 + i * 38)),
        at(words('余额 0', 56, { colour: '#E0445A' }), 0, 344, { turn: -4 }),
        at(sole, -64, 478, { flip: true, scale: 1.3 }),
        at(sole, 64, 478, { scale: 1.3 }),
        cel('M-270,510H270V560H-270z', '#A8623A'),
      ),
      500,
      800,
      { turn: 2 },
    ),
  ),
  tucking: live('landlady', { mood: 'happy', side: 'left', armsDo: [{ to: [-110, 190] }, { to: [-120, 220] }] }),
  bed: stack(
    boxBed({ width: 380, colour: '#EDE6DA' }),
    at(curled({ ...LOOKS.rider, mood: 'sleep', armsDo: ['stand', 'stand'], shadow: false }), 84, -86, {
      scale: 0.74,
    }),
  ),
  zhongLi: person({ ...LOOKS.zhongLi, mood: 'calm', pose: 'hold', holds: [undefined, prop('bubble-tea', 60)] }),
  sitter: live('zhongLi', { pose: 'sit', mood: 'calm', shadow: false }),
  sitterSeen: cast('zhongLi', { pose: 'sit', mood: 'calm', shadow: false }),
  landlady: repaired('landlady', {}, { whole: ['scold doubt', 'up happy', 'hips angry'] }),
  landladySeen: cast('landlady', { mood: 'doubt', pose: 'scold' }),
  bookBig: openBook,
  slip: note(['牛肉面', '加蛋', '第三碗'], { width: 190, height: 220, size: 40, turn: 5 }),
  phoneBig: clocks,
  1: stack(
    line(ellipse(0, 0, 48, 34), '#8A5A3C', 10, { dash: '60 12' }),
    fill(ellipse(0, 0, 40, 27), '#E8C48A', { opacity: 0.6 }),
  ),
  2: stack(
    line('M-40,30H20M-40,0H20M-40,-34H20', '#E0304A', 7),
    at(words('又高了', 24, { colour: '#E0304A' }), 0, -56),
  ),
  3: stack(fill(ellipse(-22, 0, 26, 20), '#9B2F3A'), fill(ellipse(22, 0, 26, 20), '#9B2F3A')),
  4: stack(line('M-50,-30L-10,0L-30,20L40,44', '#5E331E', 9), prop('collision', 56, { x: 10, y: -10 })),
  5: prop('winking-face', 84),
  6: stack(at(slipper(84, C.blue), 0, 0), line('M-70,-20h-30M-66,4h-38M-70,26h-30', '#FFFFFF', 7)),
  7: note(['牛肉面'], { width: 84, height: 96, size: 22 }),
  8: prop('alarm-clock', 78),
  9: smile,
  10: line('M-44,20Q-10,-30 20,0T50,-20', '#F28C28', 6),
  11: zoomed(at(torn(photo(stack(prop('man', 40, { x: -14 }), prop('woman', 40, { x: 16 })))), 0, 0)),
  12: stack(fill(roundRect(-50, -50, 100, 100, 4), '#FFF3C9'), prop('sun', 54)),
  banner: card.through(
    '#F2DFA8',
    ellipse(150, 84, 76),
    [
      '#F7E8BE',
      [head({ ...LOOKS.landlady, mood: 'doubt' }), 150, 108, { scale: 0.9 }],
      [fill(ellipse(0, 0, 5), '#7A4632'), 196, 62],
    ],
    '#F2C14E',
    [line('M0,0L76,66', '#3D2436', 34), 210, 134],
    [line('M0,0L76,66', '#B5713F', 24), 210, 134],
  ),
});
