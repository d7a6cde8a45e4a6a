/** Under the great pine in the first spring days: the squirrel has hidden its food too well. */
import {
  at,
  C,
  cel,
  clock,
  creature,
  type Drawing,
  ellipse,
  groundShadow,
  guest,
  line,
  note,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const pine = stack(
  groundShadow(260, 30),
  cel('M-50,0C-40,-120 -44,-300 -30,-420H34C46,-300 40,-120 56,0z', '#9A6A42', {
    inside: stack(
      line('M-20,-40q10,-80 4,-160M16,-60q-8,-90 2,-180', '#7A4E2E', 7),
      cel(ellipse(4, -250, 26, 34), '#4A2E20'),
    ),
  }),
  [0, 1, 2].map((i) =>
    cel(
      `M0,${-560 - i * 60}L${210 - i * 44},${-330 - i * 84}Q${100 - i * 20},${-300 - i * 84} 0,${-318 - i * 84}Q${-100 + i * 20},${-300 - i * 84} ${-210 + i * 44},${-330 - i * 84}z`,
      ['#4F9F58', '#5CB064', '#6CC270'][i] ?? '#5CB064',
    ),
  ),
);

const cone = cel('M0,-30C26,-24 32,8 0,38C-32,8 -26,-24 0,-30z', '#B9713F', {
  inside: line('M-30,-14L0,4L30,-14M-30,4L0,22L30,4M-30,-32L0,-14L30,-32', '#7A4632', 5),
});

export default pictures('f19588', {
  bg: scene(place('park', { weather: 'snowed', time: 'dawn', things: 'none' }), put(pine, 470, 560)),
  squirrel: creature('松鼠', prop('chipmunk', 120)),
  ranger: guest('护林员', {
    hair: 'crew',
    skin: 'tan',
    outfit: 'worker',
    colour: '#5FA85A',
    wears: ['moustache', ['cap', '#3F7F45']],
    mood: 'happy',
    pose: 'hips',
    look: 1,
  }),
  cones: stack(
    [-190, -60, 90, 200].map((x, i) => at(cone, x, 10 + (i % 2) * 34, { turn: i % 2 ? 8 : -8 })),
    prop('sparkles', 46, { x: 20, y: -40 }),
  ),
  banner: poster(
    '#8FC77F',
    'floor',
    [prop('chipmunk', 120), 128, 100],
    [prop('shovel', 110, { turn: 20 }), 206, 84],
    ...[0, 1, 2, 3].map((i): [Drawing, number, number] => [
      cel(ellipse(0, 0, 30, 10), '#5A3A24'),
      40 + i * 74,
      156 + (i % 2) * 8,
    ]),
  ),
  shovel: prop('shovel', 120),
  mound: stack(
    cel('M-60,20C-50,-24 -20,-34 4,-32C34,-30 52,-10 62,20Q0,34 -60,20z', '#A87048', {
      inside: line('M-30,4q10,-8 20,0M10,-8q10,-8 20,0', '#7A4E2E', 5),
    }),
  ),
  1: stack(cel(roundRect(-26, -34, 52, 68, 10), '#FFFFFF'), cel(ellipse(0, 4, 13), C.red), at(words('鼹', 22), 0, -14)),
  2: stack(line('M0,-34q-30,-30 -50,-6', C.yellow, 7), clock({ size: 74, hour: 3 })),
  3: note(['欠五颗'], { width: 90, height: 50, turn: -6 }),
  4: prop('bone', 96, { turn: 20 }),
  5: prop('world-map', 92, { turn: 180 }),
  6: prop('ice-skate', 82),
  7: stack(prop('hedgehog', 84), prop('zzz', 36, { x: 34, y: -36, line: 3 })),
  8: prop('kite', 92),
  9: stack(prop('potato', 58), prop('seedling', 40, { y: -30, line: 3.5 })),
  10: prop('rescue-workers-helmet', 80),
  11: prop('envelope', 64),
  12: prop('treasure-chest', 90),
});
