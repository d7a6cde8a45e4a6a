/** The old school on its last evening: everything is for sale, but for one glass case. */
import {
  at,
  C,
  cabinet,
  cel,
  ellipse,
  fill,
  guest,
  line,
  note,
  type PersonOptions,
  photo,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  table,
  words,
} from '../../../../kit/index.ts';
import { BILL, fieldOf } from './bill.ts';

const JI: PersonOptions = { sex: 'f', hair: 'bob', hairColour: 'chestnut', outfit: 'suit', colour: '#5B4AA8' };
const MO: PersonOptions = { hair: 'fringe', outfit: 'checked' };
const half = stack(
  cel('M-44,-26H20L34,-8L18,6L32,26H-44z', '#FFFFFF'),
  cel('M-44,-26H-10V26H-44z', '#4F8FD9', { line: 4 }),
);
const bell = stack(
  cel('M-40,14Q-40,-34 0,-34Q40,-34 40,14z', '#D9DEEC'),
  cel(roundRect(-46, 10, 92, 14, 6), '#9AA6B8'),
  line('M36,-4Q60,-14 58,-34', '#3D2436', 9),
);
const harmonica = stack(
  cel(roundRect(-58, -22, 116, 44, 10), '#D9DEEC'),
  cel(roundRect(-50, -6, 100, 20, 4), '#E0453A', { line: 3.5 }),
  line('M-38,4h76', '#7A1F1F', 10, { dash: '8 6' }),
);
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
const pencils = stack(
  cel(roundRect(-60, -24, 120, 50, 8), '#35BDB2'),
  line('M10,-24V26', '#FFFFFF', 5, { dash: '6 5' }),
  prop('pencil', 44, { x: -24, y: -26 }),
);
const frog = stack(
  cel(polygon([-44, 24], [-30, -10], [0, -30], [30, -10], [44, 24], [14, 14], [0, 30], [-14, 14]), '#8FD97A'),
  [-12, 12].map((x) => fill(ellipse(x, -8, 4), '#3D2436')),
);

export default pictures('f19913', {
  bg: scene(
    place('classroom', { time: 'evening', things: 'none', signs: ['旧物义卖', '明天搬走'] }),
    put(cabinet({ width: 150, height: 110, rows: 1 }), 780, 506),
  ),
  stall: stack(
    table({ width: 500, height: 150 }),
    cel('M-250,-146H250L244,-40Q210,-20 180,-40T120,-40T60,-40T0,-40T-60,-40T-120,-40T-180,-40T-244,-40z', '#F2A7B5', {
      inside: line('M-260,-126H260', '#FFFFFF', 9),
    }),
  ),
  creditor: guest('纪璋', {
    ...JI,
    mood: 'doubt',
    pose: 'hold',
    look: 1,
  }),
  /** Ten years of interest, down to her shoes. */
  bill: stack(
    cel(roundRect(-BILL[0] / 2, -BILL[1] / 2, BILL[0], BILL[1], 6), '#FFF6E3'),
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((year) => {
      const [x, y] = fieldOf(year);
      return at(words(`${year}年`, 23, { colour: '#C23A3A' }), x, -y);
    }),
    [-1, 1].map((side) =>
      cel(ellipse((side * BILL[0]) / 2 - side * 8, -BILL[1] / 2 + 4, 13), '#F9CFA8', { line: 4.5 }),
    ),
  ),
  debtor: guest('莫欢', { ...MO, mood: 'shy', pose: 'shrug', look: -1 }),
  glass: stack(
    cel(roundRect(-64, -70, 128, 136, 8), '#CDEBFA'),
    at(half, 0, 16, { scale: 0.8 }),
    line('M-46,-20L-10,-56M-46,10L16,-56', '#FFFFFF', 8),
    cel(roundRect(-72, 60, 144, 22, 5), '#B5713F'),
  ),
  eraser: stack(half, prop('sparkles', 56, { x: 44, y: -40 })),
  hammer: prop('hammer', 110),
  1: harmonica,
  2: marbles,
  3: bell,
  4: prop('globe-showing-asia-australia', 92),
  5: prop('camera', 90),
  6: cap_,
  7: photo(stack([-1, 0, 1].map((i) => prop(i ? 'girl' : 'boy', 26, { x: i * 20, y: 8, line: 3 })))),
  8: pencils,
  9: frog,
  10: prop('trophy', 92),
  banner: poster(
    '#F2B88A',
    'stripes',
    [at(note(['欠条', '半块', '十年'], { width: 120, height: 150, size: 36, turn: -8 }), 0, 0), 82, 92],
    [half, 212, 96, { scale: 1.5 }],
  ),
});
