/** The hen house on a snowy night: the fox has taken a room, and pays in goods. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  featherDuster,
  fill,
  guest,
  line,
  ownScene,
  pictures,
  poster,
  prop,
  repaired,
  roundRect,
  stack,
  upright,
  window,
  words,
} from '../../../../kit/index.ts';

const straw = (w: number) =>
  stack(
    cel(`M${-w},18Q0,-30 ${w},18Q0,40 ${-w},18z`, '#F2D08A', {
      inside: line(`M${-w * 0.7},12l20,-8M${-w * 0.3},4l24,4M${w * 0.1},10l24,-8M${w * 0.5},10l18,4`, '#C9973E', 5),
    }),
  );
/** Boards, a beam, straw, and whoever lives here: two neighbours in their nests have seen everything. */
const nest = (x: number, y: number, thing?: Drawing) =>
  stack(
    cel(roundRect(x - 70, y - 96, 140, 112, 10), '#7A4E34', { shift: [0, 8] }),
    thing && at(thing, x, y - 28),
    at(straw(58), x, y - 2, { scale: 0.9 }),
  );
const house = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#B9805A'),
  Array.from({ length: 9 }, (_, i) => line(`M-500,${i * 62 - 380}H500`, '#A87250', 5)),
  fill(roundRect(-500, 110, 1000, 280, 0), '#E0B060'),
  [-300, 40, 330].map((x, i) => at(straw(120), x, 190 + (i % 2) * 90)),
  cel(roundRect(-520, -330, 1040, 34, 6), '#7A4E34'),
  at(window({ time: 'night', weather: 'snow', width: 180, height: 150 }), 10, -110),
  nest(410, -44),
  nest(410, -180),
);

export default pictures('f19649', {
  bg: ownScene(at(house, 500, 390)),
  chicks: stack(
    [-96, -40, 24, 84].map((x, i) => prop(i % 2 ? 'hatching-chick' : 'baby-chick', 62, { x, y: (i % 2) * 14 })),
  ),
  fox: guest('狐狸', { animal: 'fox', outfit: 'coat', colour: '#7FA3D9', pose: 'hold' }),
  hen: repaired(
    '母鸡',
    { animal: 'hen', sex: 'f', outfit: 'granny', weight: 0.7 },
    { whole: ['hips', 'cheeks happy', 'scold angry'] },
  ),
  banner: poster(
    '#27356E',
    'night',
    [upright('chicken', { sex: 'f', outfit: 'granny', pose: 'hips', weight: 0.7 }, 170), 80, 330, { scale: 0.84 }],
    [upright('fox', { outfit: 'coat', colour: '#7FA3D9', pose: 'hold' }, 170), 220, 322, { scale: 0.84 }],
    [prop('egg', 52), 220, 158],
  ),
  hole: stack(
    cel('M-60,-40L-20,-56L30,-44L56,-6L40,40L-10,52L-50,30z', '#27356E'),
    prop('snowflake', 30, { x: -10, line: 2.5 }),
  ),
  door: cel(roundRect(-70, -120, 140, 250, 6), '#27356E', {
    inside: fill(
      [ellipse(-30, -60, 5), ellipse(20, -20, 5), ellipse(-10, 40, 5), ellipse(40, 70, 5)].join(''),
      '#FFFFFF',
    ),
  }),
  planks: stack(
    [0, 1, 2].map((i) => at(cel(roundRect(-56, -9, 112, 18, 3), '#E0A868'), 0, i * 17 - 16, { turn: i * 4 - 4 })),
    prop('hammer', 50, { x: 44, y: -20 }),
  ),
  cotton: stack(
    cel(roundRect(-46, -26, 92, 52, 14), C.red, {
      inside: fill([ellipse(-24, -6, 7), ellipse(4, 8, 7), ellipse(28, -8, 7)].join(''), '#FFFFFF'),
    }),
  ),
  1: stack(cel('M-34,-30Q-50,30 -36,44H36Q50,30 34,-30z', '#D9A066'), prop('ear-of-corn', 52, { y: -34 })),
  2: stack(
    [0, 1, 2].map((i) => cel(roundRect(-70, i * 32 - 48, 140, 28, 3), '#E0A868')),
    prop('sparkles', 32, { x: 50, y: -44, line: 3 }),
  ),
  3: stack(
    cel('M-34,-20Q0,-32 34,-20Q50,20 30,36H-30Q-50,20 -34,-20z', C.red),
    cel(roundRect(-12, -42, 24, 22, 5), '#FFFFFF'),
    prop('egg', 30, { y: 8, line: 3 }),
  ),
  4: stack(
    cel('M-62,-14H62Q54,30 0,32Q-54,30 -62,-14z', '#C98A4E'),
    line('M-56,44Q0,60 56,44', '#3D2436', 13),
    line('M-56,44Q0,60 56,44', '#E9B878', 5),
    [-36, -12, 12, 36].map((x) => prop('egg', 26, { x, y: -18, line: 3 })),
  ),
  5: straw(66),
  6: stack(prop('alarm-clock', 74), prop('rooster', 44, { x: 34, y: -30, line: 3 })),
  7: stack(line('M-60,-40Q0,-26 60,-40', '#3D2436', 4), prop('socks', 70)),
  8: prop('open-book', 78),
  9: stack(line('M0,-50v20', '#3D2436', 5), prop('bell', 66)),
  10: cel(roundRect(-74, -124, 148, 250, 8), C.red, {
    inside: fill(
      Array.from({ length: 12 }, (_, i) => ellipse((i % 3) * 46 - 46, Math.floor(i / 3) * 60 - 90, 10)).join(''),
      '#FFFFFF',
    ),
  }),
  11: stack(
    cel('M-48,-24Q0,-36 48,-24Q58,0 48,26Q0,38 -48,26Q-58,0 -48,-24z', '#FFFFFF', { shade: '#D9D3EC' }),
    prop('feather', 36, { x: 44, y: -24, line: 3 }),
  ),
  12: featherDuster(110),
  13: stack(
    cel(roundRect(-56, -44, 112, 92, 10), '#8A7A9C'),
    cel(roundRect(-44, -18, 88, 52, 6), '#43304A', { inside: fill(ellipse(0, 20, 40, 18), '#FF9A3D') }),
    fill(ellipse(-30, -32, 6) + ellipse(-8, -32, 6) + ellipse(14, -32, 6), '#FFFFFF'),
  ),
  14: stack(
    cel(roundRect(-16, -24, 32, 60, 8), '#43304A'),
    cel(roundRect(-14, -42, 28, 22, 8), '#B9AFC6'),
    at(words('椒', 20, { colour: '#FFFFFF' }), 0, 14),
  ),
  15: stack(prop('closed-book', 74), at(words('鸡汤', 20, { colour: '#FFFFFF' }), 4, 0)),
  16: prop('fork-and-knife', 76),
});
