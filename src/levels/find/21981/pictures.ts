/** A rented room on moving day, after a night shift; the tenant sleeps through the inspection. */
import {
  at,
  box,
  boxBed,
  C,
  card,
  cast,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  note,
  path,
  person,
  phone,
  photo,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  slipper,
  stack,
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
  at(smile, 400, 150, { scale: 0.34 }),
  line('M736,392h18M736,402h18M736,412h18', '#E0453A', 4),
  line('M550,474q6,-12 12,0t12,-4', '#F28C28', 4),
  line(ellipse(590, 611, 17, 5), '#8A5A3C', 4),
  fill(ellipse(795, 592, 20, 7), '#9B2F3A'),
);

export default pictures('f21981', {
  bg: scene(
    place('oneRoom.room', { time: 'dawn', without: ['bed'] }),
    put(frame, 770, 170, { scale: 0.9 }),
    put(stack(at(slipper(70, C.blue), -30, 0), at(slipper(70, C.blue), 26, 14)), 436, 640),
    put(prop('closed-book', 72, { turn: 12 }), 670, 676),
    put(traces, 0, 0),
    put(prop('mobile-phone', 56, { turn: 70 }), 690, 592),
    put(box({ width: 130 }), 830, 740),
  ),
  bed: stack(
    boxBed({ width: 340, colour: '#7CC7B0' }),
    at(person({ ...LOOKS.rider, pose: 'lie', mood: 'sleep', shadow: false }), 6, -92, { scale: 0.66 }),
  ),
  zhongLi: person({ ...LOOKS.zhongLi, mood: 'calm', pose: 'hold', holds: [undefined, prop('bubble-tea', 60)] }),
  sitter: live('zhongLi', { pose: 'sit', mood: 'calm', shadow: false }),
  sitterSeen: cast('zhongLi', { pose: 'sit', mood: 'calm', shadow: false }),
  landlady: repaired(
    'landlady',
    {},
    {
      whole: [
        'scold doubt',
        'up happy',
        'hips angry',
        // She lets the room again, to the same man.
        {
          mood: 'smug',
          pose: 'hold',
          holds: [note(['续租'], { width: 90, height: 76, size: 32, turn: -8 })],
        },
      ],
    },
  ),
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
