/** A cowshed on a rainy afternoon: one keyboard with three silent keys, one listener. */

import {
  cel,
  creature,
  ellipse,
  fill,
  line,
  ownScene,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const cow = stack(
  prop('cow', 210),
  line('M-96,-56Q-70,-120 -30,-76', '#3D2436', 13),
  line('M-96,-56Q-70,-120 -30,-76', '#FF86AE', 7),
  cel(ellipse(-96, -46, 17, 21), '#FF86AE'),
);
const shed = ownScene(
  fill('M0,0h1000v780h-1000z', '#A8764A'),
  line(Array.from({ length: 13 }, (_, i) => `M${i * 84},0V520`).join(''), '#8A5E38', 7),
  cel(roundRect(430, 150, 190, 160, 6), '#7A5030'),
  fill(roundRect(444, 164, 162, 132, 3), '#8FB0C4'),
  line(Array.from({ length: 9 }, (_, i) => `M${456 + i * 17},${180 + (i % 3) * 26}l-8,24`).join(''), '#E8F4FA', 5),
  cel('M-20,510H1020V800H-20z', '#E2B85A', {
    inside: line(
      Array.from({ length: 40 }, (_, i) => `M${(i * 67) % 1000},${540 + ((i * 47) % 220)}l34,-10`).join(''),
      '#C4983C',
      6,
    ),
  }),
  [60, 880, 960].map((x, i) =>
    cel(roundRect(x - 70, 430 - i * 14, 140, 110, 22), '#F0CC70', {
      inside: line(`M${x - 60},${470 - i * 14}h120M${x - 60},${500 - i * 14}h120`, '#D0A548', 6),
    }),
  ),
);

export default pictures('f24278', {
  bg: shed,
  grandpa: rival('grandpa', { mood: 'happy', pose: 'hold', look: 1, wears: ['moustache', 'bow'] }),
  piano: stack(
    cel(roundRect(-130, -26, 260, 66, 10), '#4A4763'),
    fill(roundRect(-118, -6, 236, 38, 4), '#FFFFFF'),
    line(Array.from({ length: 11 }, (_, i) => `M${-98 + i * 20},-6V32`).join(''), '#3D2436', 4),
    line('M-100,44L-70,130M100,44L70,130', '#3D2436', 12),
  ),
  cow: creature('牛', cow),
  notes: stack(prop('musical-notes', 84, { x: -60 }), prop('musical-note', 66, { x: 50, y: -24 })),
  banner: poster(
    '#E2B85A',
    'rays',
    [cow, 190, 106, { scale: 0.74 }],
    [prop('musical-keyboard', 84), 64, 116],
    [prop('musical-notes', 60), 70, 48],
  ),
});
