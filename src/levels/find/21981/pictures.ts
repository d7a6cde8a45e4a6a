/** A rented room on moving day, after a night shift; the tenant sleeps through the inspection. */
import {
  at,
  boxBed,
  C,
  card,
  cast,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  fridge,
  head,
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
  shade,
  slipper,
  stack,
  stool,
  tapeRoll,
  tillRoll,
  torn,
  words,
} from '../../../../kit/index.ts';

const zoomed = (drawing: Drawing) => drawing;
const frame = stack(
  cel(roundRect(-62, -74, 124, 148, 8), '#B5713F'),
  cel(roundRect(-46, -58, 92, 116, 4), '#BFE6F8', { line: 3.5 }),
  prop('cat-face', 66),
);
const smile = stack(
  fill(ellipse(0, 0, 62, 54), '#FFFFFF', { opacity: 0.55 }),
  line('M-24,-12v-8M24,-12v-8M-30,10Q0,38 30,10', '#5F98C4', 9),
);
const openBook = stack(
  cel('M-280,-170Q-140,-210 0,-160V180Q-140,130 -280,170z', '#FFF6E3'),
  cel('M280,-170Q140,-210 0,-160V180Q140,130 280,170z', '#FFF6E3'),
  line([0, 1, 2, 3, 4, 5].map((i) => path`M-240,${i * 44 - 110}H-50`).join(''), '#C9B4A0', 7),
);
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
/** Two walls, and cartons that go up the corner like stairs. */
const corner = ownScene(
  fill('M0,0H610V470L0,560z', '#F4E3C0'),
  fill('M1000,0H610V470L1000,560z', '#E3CBA2'),
  line('M610,0V470M0,560L610,470L1000,560', shade('#E3CBA2', 0.3), 7),
  fill('M0,560L610,470L1000,560V780H0z', '#C9966A'),
  line('M0,640L700,490M0,730L860,526M160,780L960,560M420,780L1000,640', '#B37F56', 5),
  // A picture hung here for three years.
  fill('M452,180L540,176V296L452,304z', '#FBF0D6'),
  cel(roundRect(236, 130, 186, 216, 8), '#FFF6E6', { inside: fill(roundRect(252, 146, 154, 184, 4), '#BFE6F8') }),
  line('M329,146V330M252,238H406', '#FFF6E6', 10),
  cel(roundRect(222, 344, 214, 22, 6), '#FFF6E6'),
  at(frame, 690, 210, { scale: 0.8 }),
  at(fridge({ width: 120, height: 256 }), 560, 546),
  at(carton(124, 96, '碗'), 800, 480),
  at(carton(124, 96, '锅'), 800, 576),
  at(carton(130, 100, '杂'), 800, 676),
  at(carton(120, 92, '书'), 676, 584),
  at(carton(126, 96, '衣'), 676, 680),
  at(carton(150, 60), 426, 704),
  at(stool({ width: 70 }), 562, 704),
  at(stack(at(slipper(66, C.blue), -28, 0), at(slipper(66, C.blue), 24, 12)), 300, 690),
  at(prop('closed-book', 64, { turn: 12 }), 206, 690),
  traces,
  at(prop('mobile-phone', 52, { turn: 70 }), 466, 636),
);

/** The way of the bill through the room, a piece longer with each find. */
const WAY = [
  [756, 300],
  [752, 392],
  [742, 482],
  [690, 488],
  [622, 500],
  [616, 570],
  [560, 596],
  [500, 566],
  [470, 600],
  [500, 660],
  [440, 690],
  [350, 640],
  [290, 560],
] as const;
const strip = (places: readonly (readonly [number, number])[]) =>
  framed(tillRoll({ along: places, width: 36 }), 0, 0, 1000, 780);
const bills = Object.fromEntries(WAY.slice(1).map((_, i) => [`bill${i + 1}`, strip(WAY.slice(0, i + 2))]));
/** Round the fridge, and into the bed. */
const ROUND = [
  [940, 540],
  [760, 570],
  [600, 660],
  [430, 740],
  [500, 826],
  [640, 870],
  [560, 950],
  [400, 930],
  [340, 1050],
] as const;
const ROWS = [
  '杯印　　　100',
  '身高　　　200',
  '坐坑　　　300',
  '塌床　　　500',
  '眨眼画　　200',
  '散步鞋　　300',
  '表情费　　100',
];

export default pictures('f21981', {
  bg: corner,
  ...bills,
  /** He won't leave: what he owes keeps him warm. */
  quilt: ownScreen(
    '#F4E3C0',
    fill('M620,0H1000V1750H620z', '#E3CBA2'),
    fill('M0,1120L620,1010L1000,1090V1750H0z', '#C9966A'),
    line('M620,0V1010M0,1120L620,1010L1000,1090', shade('#E3CBA2', 0.3), 8),
    cel(roundRect(220, 560, 220, 250, 8), '#FFF6E6', { inside: fill(roundRect(238, 578, 184, 214, 4), '#FFD9A0') }),
    line('M330,578V792M238,685H422', '#FFF6E6', 11),
    at(fridge({ width: 170, height: 380 }), 540, 1090),
    at(carton(170, 130, '碗'), 790, 1090),
    tillRoll({ along: ROUND, width: 70 }),
    at(
      person({ ...LOOKS.zhongLi, mood: 'calm', pose: 'hold', holds: [undefined, prop('pot-of-food', 90)] }),
      650,
      1150,
      {
        scale: 0.8,
      },
    ),
    at(carton(190, 120, '锅'), 650, 1120),
    at(boxBed({ width: 600, colour: '#FFFFFF' }), 450, 1330),
    at(head({ ...LOOKS.rider, mood: 'sleep' }), 240, 1110, { turn: -16, scale: 1.15 }),
    cel('M300,1024Q500,994 716,1024L752,1336Q520,1376 280,1336Q270,1160 300,1024z', '#FFFFFF', { shade: '#E4DCEC' }),
    ROWS.map((text, i) => at(words(text, 31, { colour: '#7A6A8C' }), 496, 1062 + i * 32)),
    line('M320,1276H690', '#E0445A', 5, { dash: '14 10' }),
    at(words('余额 0　续住', 50, { colour: '#E0445A' }), 510, 1306),
  ),
  tucking: live('landlady', { mood: 'happy', side: 'left', armsDo: [{ to: [-110, 190] }, { to: [-120, 220] }] }),
  spider: stack(line('M0,-90V-16', INK, 4), prop('spider', 54)),
  nail: stack(rod('M-12,12L14,-16', '#B9AFC6', 7, { line: 3.5 }), cel(ellipse(16, -18, 12, 8), '#B9AFC6', { line: 4 })),
  bed: stack(
    boxBed({ width: 380, colour: '#EDE6DA' }),
    at(person({ ...LOOKS.rider, pose: 'lie', mood: 'sleep', shadow: false, holds: [undefined, tapeRoll()] }), 6, -104, {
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
