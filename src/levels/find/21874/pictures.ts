/** A living room on a Sunday morning: the man in the maths problems has a daughter. */
import {
  at,
  C,
  cage,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const melon = (x: number, y: number, size = 40) => prop('watermelon', size, { x, y, line: 3.5 });
const brush = stack(
  line('M0,10V56', '#3D2436', 13),
  line('M0,10V56', '#E9B878', 5),
  cel(roundRect(-44, -18, 88, 30, 8), C.teal),
);
const pool = stack(
  cel(roundRect(-84, -44, 168, 92, 8), '#E9E4F2'),
  fill(roundRect(-70, 0, 140, 36, 2), '#6CC8F2'),
  line('M-60,-44v-20h34M-40,-30v24', '#3D2436', 13),
  line('M-60,-44v-20h34M-40,-30v24', '#B9AFC6', 5),
  line('M60,40v26', '#3D2436', 15),
  line('M60,36v40', '#6CC8F2', 7),
);
const panel_ = (...inside: Drawing[]) =>
  stack(
    cel(roundRect(-270, -190, 540, 380, 30), '#43304A'),
    fill(roundRect(-244, -164, 488, 328, 14), '#BFE3F5'),
    inside,
  );

export default pictures('f21874', {
  bg: scene(place('livingRoom', { time: 'dawn', wall: '#FFE9BC', accent: '#7FB8E0' })),
  dad: guest('爸爸', {
    hair: 'crew',
    outfit: 'suit',
    colour: '#5A7FB8',
    legs: '#4A5A8C',
    wears: ['glasses'],
    mood: 'doubt',
    pose: 'think',
    look: 1,
  }),
  anjing: guest('安静', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'school',
    mood: 'smug',
    pose: 'hips',
    look: -1,
  }),
  banner: poster(
    '#5CC94C',
    'rays',
    [
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map((i) => melon((i % 4) * 54 - 80, -Math.floor(i / 4) * 44, 60))
        .reduce((a, b) => stack(a, b)),
      190,
      84,
    ],
    [
      person({ hair: 'crew', outfit: 'suit', colour: '#5A7FB8', wears: ['glasses'], pose: 'up', mood: 'scared' }),
      92,
      320,
      { scale: 0.84 },
    ],
  ),
  wall: stack(cel(roundRect(-84, -64, 168, 128, 6), '#FFF6E3'), at(words('第三题', 40), 0, 0)),
  bagClosed: stack(prop('briefcase', 120)),
  bagOpen: stack(prop('briefcase', 120)),
  tvBig: panel_(
    fill(roundRect(-244, 60, 488, 104, 0), '#8FC77F'),
    line('M-244,60H244', '#5A4A5E', 8),
    prop('locomotive', 130, { x: -130, y: 10, flip: true }),
    prop('locomotive', 130, { x: 130, y: 10 }),
  ),
  phoneBig: stack(
    cel(roundRect(-170, -290, 340, 580, 40), '#43304A'),
    fill(roundRect(-150, -254, 300, 508, 16), '#DDF5E0'),
    at(words('乙', 120, { colour: '#3D2436' }), 0, -40),
    at(words('我出发了，你呢', 34, { colour: '#3D2436' }), 0, 40),
    prop('telephone-receiver', 90, { y: 140 }),
  ),
  saveBig: stack(
    cel(roundRect(-230, -230, 460, 460, 24), '#8A7A9C'),
    fill(roundRect(-196, -196, 392, 392, 12), '#43304A'),
    cel(roundRect(-110, -140, 220, 280, 8), '#E0453A'),
    at(words('答案', 64, { colour: '#FFE9BC' }), 0, -40),
    at(words('略', 80, { colour: '#FFE9BC' }), 0, 70),
  ),
  1: stack(
    cel(polygon([-11, -34], [11, -34], [13, -6], [7, 0], [1, -7], [-5, 0], [-13, -6]), C.red),
    prop('scissors', 36, { x: 26, y: 4, line: 3 }),
  ),
  2: stack(
    [-64, 0, 64].map((x) => prop('potted-plant', 54, { x })),
    line('M-48,34h32M16,34h32', '#3D2436', 4, { dash: '4 8' }),
  ),
  3: stack(
    fill('M-70,-50h70v90h-70z', '#8FD0C8'),
    fill('M0,-50h70v90H0z', '#FFB7CB'),
    at(brush, -30, 20),
    at(brush, 34, -10),
  ),
  4: stack(cage(120), prop('chicken', 50, { x: -18, y: 20, line: 3 }), prop('rabbit', 46, { x: 22, y: 22, line: 3 })),
  5: prop('locomotive', 70),
  6: stack(melon(-30, 0), melon(4, -12), melon(36, 2), melon(-12, -36), melon(24, -40)),
  7: stack(prop('mobile-phone', 60), prop('sparkles', 24, { x: 26, y: -26, line: 3 })),
  8: stack(
    cel(roundRect(-54, -54, 108, 108, 10), '#8A7A9C'),
    cel(ellipse(0, 0, 24), '#C9C1E2'),
    line('M-14,0h28M0,-14v28', '#3D2436', 5),
    cel(roundRect(-40, 54, 20, 12, 3), '#5A4A5E'),
    cel(roundRect(20, 54, 20, 12, 3), '#5A4A5E'),
  ),
  9: pool,
  /** One plug, and the sum has no question any more. */
  plugged: stack(
    fill(roundRect(-70, -34, 140, 70, 2), '#6CC8F2'),
    line('M-70,-32q17,-12 35,0t35,0t35,0t35,0', '#FFFFFF', 6),
    prop('duck', 56, { x: 14, y: -46 }),
    cel(roundRect(38, 42, 44, 38, 8), '#E8303F'),
  ),
  10: stack(prop('dog', 84), line('M-60,30h-24M60,30h24M-78,24l-8,6 8,6M78,24l8,6 -8,6', '#3D2436', 5)),
});
