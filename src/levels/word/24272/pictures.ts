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
  ownScene,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  words,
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
  [196, 840].map((x, i) => prop('carrot', 64, { x, y: 540 - i * 14 })),
  // Everything is secured: a white outline, numbers, and tape from post to post.
  line(
    'M720,640q-28,-34 4,-52q-18,-46 4,-50q10,22 12,44q10,-30 30,-38q4,30 -12,48q40,10 34,44q-30,22 -72,4z',
    '#FFFFFF',
    8,
  ),
  [
    [812, 626, '1'],
    [470, 610, '2'],
  ].map(([x, y, number]) =>
    at(stack(cel('M-22,22L0,-24L22,22z', '#FFD43B'), at(words(String(number), 24), 0, 8)), Number(x), Number(y)),
  ),
  line('M140,480V360M860,480V360', '#3D2436', 16),
  line('M140,392Q500,430 860,392', '#3D2436', 34),
  line('M140,392Q500,430 860,392', '#FFD43B', 24),
  line('M140,392Q500,430 860,392', '#3D2436', 24, { dash: '18 34' }),
  at(stump, 560, 560),
);

export default pictures('f24272', {
  bg: field,
  duanAn: rival('duanAn', { mood: 'doubt', pose: 'sit', look: 1, holds: [prop('stopwatch', 60), undefined] }),
  chair: stack(
    line('M-52,0L44,-96M52,0L-44,-96', '#3D2436', 18),
    line('M-52,0L44,-96M52,0L-44,-96', '#C9C2DA', 9),
    cel(roundRect(-60, -112, 120, 22, 8), '#4FA872'),
  ),
  second: prop('rabbit', 120, { flip: true, turn: -12 }),
  landed: stack(prop('rabbit', 110, { turn: 180 }), prop('dizzy', 60, { x: 40, y: -50 })),
  rabbit: creature('兔子', stack(prop('rabbit', 120), prop('adhesive-bandage', 40, { x: -20, y: -44, line: 3 }))),
  banner: poster(
    '#9AD07A',
    'dots',
    [stump, 151, 118, { scale: 0.8 }],
    [head({ ...LOOKS.duanAn, mood: 'doubt' }), 54, 96, { scale: 0.8 }],
    [prop('rabbit', 84), 252, 98],
  ),
});
