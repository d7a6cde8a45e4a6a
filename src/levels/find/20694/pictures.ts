/** The kitchen floor at nap time, and what stands between the tiles when one lies down beside them. */
import {
  at,
  bust,
  card,
  cel,
  clothBanner,
  type Drawing,
  ellipse,
  fill,
  LOOKS,
  line,
  ownScene,
  path,
  pictures,
  polygon,
  prop,
  put,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const ant = (size = 60, more?: Drawing) => stack(prop('ant', size), more);
const tower = stack(
  [0, 1, 2, 3].map((floor) =>
    [-1, 0, 1].map((i) =>
      at(cel(ellipse(0, 0, 17, 11), '#FFF6E3', { line: 3.5 }), i * 30, 40 - floor * 22 + Math.abs(i) * 2),
    ),
  ),
  cel('M-54,-34L0,-66L54,-34z', '#E8455E', { line: 3.5 }),
);
const bridge = stack(
  line('M-80,20H80', '#3D2436', 17),
  line('M-80,20H80', '#E8C48A', 9),
  line('M-80,20Q0,-50 80,20M-40,-8V18M0,-16V18M40,-8V18', '#B5713F', 5),
  at(ant(40), 10, 0),
);
const boat = stack(
  fill(ellipse(0, 30, 84, 22), '#8CD0EE'),
  cel('M-54,0Q0,26 56,0Q40,40 0,42Q-40,40 -54,0z', '#5A4A5E', { inside: line('M-30,14Q0,28 34,14', '#FFFFFF', 5) }),
  at(ant(46), 0, -14),
  line('M28,-30L40,26', '#B5713F', 6),
);
const laundry = stack(
  line('M-76,-34Q0,-16 76,-34M-76,-34V44M76,-34V44', '#E8455E', 7),
  cel('M-26,-24H26L22,34H-22z', '#6FB9F2', { line: 3.5 }),
  [-1, 1].map((side) => [0, 1, 2].map((i) => line(path`M${side * 24},${-14 + i * 16}l${side * 26},8`, '#3D2436', 15))),
  [-1, 1].map((side) => [0, 1, 2].map((i) => line(path`M${side * 24},${-14 + i * 16}l${side * 24},8`, '#6FB9F2', 8))),
);
const plaza = stack(
  cel(ellipse(0, 0, 66, 54), '#4FB59A', { inside: line(ellipse(0, 0, 46, 36), '#2F8A74', 6) }),
  [
    [-14, -12],
    [14, -12],
    [-14, 12],
    [14, 12],
  ].map(([x = 0, y = 0]) => [
    fill(ellipse(x, y, 8), '#2B5F52'),
    line(path`M${x},${y}v-22m0,0q-8,-4 -10,6m10,-6q8,-4 10,6`, '#CDEBFA', 4),
  ]),
);
const dress = stack(
  cel('M-20,-50H20L14,-14L56,52Q0,72 -56,52L-14,-14z', '#FF9AD0', {
    inside: line('M-14,-14L-30,56M0,-14V60M14,-14L30,56', '#FFE066', 6),
  }),
  cel('M-50,-58L-22,-44L-50,-30zM50,-58L22,-44L50,-30z', '#FF9AD0', { line: 3.5 }),
);
const bench_ = stack(
  line('M-60,40V-4H60V40', '#3D2436', 15),
  line('M-60,40V-4H60V40', '#C9D3E2', 8),
  at(ant(44), -24, -24),
  at(ant(44), 24, -24, { flip: true }),
  prop('red-heart', 26, { y: -58 }),
);
const lampPost = stack(
  line('M0,56V-20', '#3D2436', 13),
  line('M0,56V-20', '#5B7FB5', 6),
  fill(ellipse(0, -36, 34), '#FFF2B0', { opacity: 0.7 }),
  cel('M0,-62Q18,-36 0,-18Q-18,-36 0,-62z', '#FFF6E3'),
);
const march = stack(
  fill(ellipse(0, 0, 80, 40), '#FFFFFF'),
  [0, 1, 2, 3].map((i) => [-1, 0, 1].map((j) => fill(ellipse(i * 32 - 48, j * 13, 5, 3.5), '#A89BB8'))),
  at(ant(36), 70, -4),
);
const track = stack(
  line('M-80,18Q-20,20 0,0T76,-26', '#B8A8C8', 9, { dash: '12 8' }),
  line('M-76,34Q-14,36 8,14T80,-10', '#B8A8C8', 9, { dash: '12 8' }),
  cel(polygon([60, -46], [86, -50], [92, -26], [66, -22]), '#FFFFFF', { line: 3.5 }),
);
const egg = stack(
  fill(ellipse(0, 34, 60, 14), '#3D2436', { opacity: 0.2 }),
  cel('M-46,30Q-52,-44 0,-50Q52,-44 46,30L30,20L14,32L0,20L-14,32L-30,20z', '#FFF6E3'),
  fill('M-14,30V4Q0,-14 14,4V30z', '#FFD66B'),
);
/** What the naked eye sees of it all: specks, a thread, a glint, and somebody in a hurry. */
const specks = stack(
  line('M316,668Q380,664 404,640', '#B8A8C8', 4, { dash: '7 7' }),
  [0, 1, 2, 3].map((i) => fill(ellipse(212 + i * 12, 360 + (i % 2) * 5, 6, 3.5), '#FFFFFF')),
  line('M404,384L438,376', '#C98A4E', 4),
  fill(ellipse(350, 500, 8, 7), '#4FB59A'),
  line('M588,246q8,-14 14,-4t14,-6', '#4F8FD9', 4),
  line('M600,440H622M611,432V448', '#FFFFFF', 5),
  fill(ellipse(790, 420, 4, 6), '#7A5A3C'),
  [
    [452, 676, -20],
    [486, 664, -24],
    [520, 646, -34],
    [544, 622, -52],
  ].map(([x = 0, y = 0, turn]) => prop('ant', 22, { x, y, turn, line: 1.5 })),
);
const floor = ownScene(
  fill('M0,0H1000V780H0z', '#CFE3DE'),
  [0, 1, 2, 3].flatMap((row_) =>
    [0, 1, 2, 3, 4].map(
      (col) => (row_ + col) % 2 === 1 && fill(roundRect(col * 210 - 30, row_ * 200, 204, 194, 4), '#E9F3EF'),
    ),
  ),
  line('M0,198H1000M0,398H1000M0,598H1000M178,0V780M388,0V780M598,0V780M808,0V780', '#9DB8B2', 7),
  put(cel('M-20,-30H1020V74H-20z', '#5FB59A'), 0, 0),
  fill('M0,74H1000V92H0z', '#3D2436', { opacity: 0.16 }),
  put(cel(roundRect(-60, -60, 120, 120, 10), '#E6EAF4'), 690, 60),
  fill(ellipse(760, 306, 70, 24), '#A8DDF2'),
  fill(ellipse(640, 624, 66, 28), '#FFFFFF'),
  put(specks, 0, 0),
  put(bust({ ...LOOKS.duanAn, mood: 'doubt', pose: 'think', look: 1 }), 226, 770),
);

export default pictures('f20694', {
  bg: floor,
  hall: egg,
  cloth: cel('M-84,-40Q-20,-56 40,-40L88,-30Q70,10 86,44Q20,58 -30,42L-90,50Q-70,0 -84,-40z', '#F2B45A', {
    inside: line('M-60,-46L-50,46M0,-50L6,50M56,-40L54,48', '#D98A3E', 8),
  }),
  party: stack(
    cel(roundRect(-300, -260, 600, 520, 60), '#FFE9BC'),
    cel(ellipse(0, 90, 200, 56), '#FFFFFF'),
    cel(polygon([-40, -10], [34, -20], [54, 44], [-22, 56]), '#FFFFFF'),
    prop('sparkles', 80, { x: 60, y: -30 }),
    at(ant(120, at(dress, 0, 60, { scale: 0.6 })), -180, 20),
    at(ant(120, prop('top-hat', 50, { y: -60 })), 190, 20, { flip: true }),
    [-200, -100, 0, 100, 200].map((x, i) => at(ant(70), x, 200, { flip: i % 2 === 1 })),
    at(clothBanner('百年好合', { width: 330 }), 0, -130),
  ),
  1: track,
  2: tower,
  3: march,
  4: bridge,
  5: boat,
  6: stack(
    cel(polygon([-30, -24], [26, -32], [40, 18], [-18, 28]), '#FFFFFF'),
    prop('sparkles', 44, { x: 34, y: -34 }),
  ),
  7: laundry,
  8: plaza,
  9: dress,
  10: bench_,
  11: stack(prop('fallen-leaf', 92), at(words('请', 26, { colour: '#FFF6E3' }), 0, 4)),
  12: lampPost,
  banner: card.through(
    '#CFE3DE',
    ellipse(120, 84, 74),
    [
      '#FFE9BC',
      [ant(110, prop('top-hat', 44, { y: -56 })), 86, 100],
      [ant(100, at(dress, 0, 44, { scale: 0.5 })), 164, 100],
    ],
    '#F2C14E',
    [line('M0,0L80,70', '#3D2436', 34), 178, 132],
    [line('M0,0L80,70', '#B5713F', 24), 178, 132],
  ),
});
