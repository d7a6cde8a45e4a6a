/** A radish field in early spring: a stump, a dent, and a detective with a folding chair. */
import {
  at,
  cel,
  creature,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  live,
  ownScene,
  pictures,
  poster,
  prop,
  stack,
} from '../../../../kit/index.ts';

const stump = stack(
  cel('M-90,90Q-70,20 -74,-40H74Q70,20 90,90z', '#9A6A44', {
    inside: line('M-40,-20V70M0,-10V80M40,-20V70', '#7A5030', 7),
  }),
  cel(ellipse(0, -40, 74, 22), '#E2B07A', {
    inside: line('M-40,-40a40,11 0 1 0 80,0a40,11 0 1 0 -80,0M-16,-40a16,5 0 1 0 32,0a16,5 0 1 0 -32,0', '#C08A50', 5),
  }),
  prop('dizzy', 56, { x: -60, y: 10 }),
);
const field = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#9FDCF2', '#F2F7DC'])),
  fill('M0,360Q250,280 520,350T1000,330V780H0z', '#9AD07A'),
  cel('M-20,470H1020V800H-20z', '#B88A5A', { inside: line('M0,540H1000M0,620H1000M0,710H1000', '#9A7044', 10) }),
  [90, 220, 780, 900].map((x, i) => prop('carrot', 64, { x, y: 540 + (i % 2) * 90 })),
  at(stump, 560, 560),
);

export default pictures('f24272', {
  bg: field,
  duanAn: live('duanAn', { mood: 'doubt', pose: 'sit', look: 1, holds: [prop('stopwatch', 60), undefined] }),
  rabbit: creature('兔子', stack(prop('rabbit', 120), prop('adhesive-bandage', 40, { x: -20, y: -44, line: 3 }))),
  banner: poster(
    '#9AD07A',
    'dots',
    [stump, 151, 118, { scale: 0.8 }],
    [head({ ...LOOKS.duanAn, mood: 'doubt' }), 54, 96, { scale: 0.8 }],
    [prop('rabbit', 84), 252, 98],
  ),
});
