/** The grocery in the lane after closing: fifteen couples and one registrar. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  line,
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

const P = (name: string) => prop(name, 62);
const pair = (a: Drawing, b: Drawing) => stack(at(a, -40, 0), at(b, 42, 4), prop('red-heart', 26, { y: -32, line: 3 }));
const glove = (colour: string) =>
  cel('M-20,30V-6Q-34,-10 -28,-22Q-20,-30 -12,-16V-30Q0,-44 20,-30V30z', colour, {
    inside: line('M-20,18H20', '#FFFFFF', 6),
  });
const thing = {
  lid: cel('M-32,10Q0,-26 32,10z', '#9AA6C4', { inside: fill(ellipse(0, -10, 6), '#3D2436') }),
  tube: cel('M-30,-12L26,-16V16L-30,12z', '#5FB8C9'),
  hook: line('M0,-28V8Q0,26 -14,22T-18,8', '#3D2436', 8),
  hole: stack(cel(roundRect(-26, -16, 52, 32, 8), '#FFE0A8'), line('M-14,0H14', '#3D2436', 8)),
  match: stack(line('M0,28V-14', '#B8763A', 8), cel(ellipse(0, -20, 9, 12), '#E0342A')),
  stamp: cel(roundRect(-22, -26, 44, 52, 3), '#FF9AB0', { inside: fill(ellipse(0, 0, 12), '#FFFFFF') }),
  chalk: cel(roundRect(-30, -9, 60, 18, 8), '#FFFFFF'),
  bow: stack(line('M-8,-30Q34,0 -8,30', '#B8763A', 10), line('M-8,-30V30', '#3D2436', 4)),
  arrow: stack(
    line('M-26,20L22,-20', '#B8763A', 8),
    cel('M30,-28L6,-24L24,-6z', '#B9AFC6'),
    line('M-30,12V26H-16', '#E8605A', 8),
  ),
  racket: stack(
    line('M8,14L26,36', '#3D2436', 12),
    cel(ellipse(-6, -8, 22, 26), '#FFF6E3', {
      inside: line('M-20,-30V14M-8,-34V18M4,-34V16M-28,-18H18M-28,-4H18', '#B9AFC6', 3),
    }),
  ),
  shuttle: stack(
    cel('M-26,-26L18,-24L14,18L-6,6z', '#FFFFFF', { inside: line('M-26,-26L6,10M-4,-26L10,8', '#B9AFC6', 3) }),
    cel(ellipse(12, 14, 11), '#E8605A'),
  ),
  board: cel(roundRect(-34, -24, 68, 48, 5), '#3F8A6A'),
  pan: cel('M-30,-10H30L20,24H-20z', '#E88A4A'),
  nut: cel(polygon([-24, 0], [-12, -22], [12, -22], [24, 0], [12, 22], [-12, 22]), '#B9AFC6', {
    inside: fill(ellipse(0, 0, 9), '#3D2436'),
  }),
  button: cel(ellipse(0, 0, 26), '#E8605A', {
    inside: fill(ellipse(-7, -7, 4) + ellipse(7, -7, 4) + ellipse(-7, 7, 4) + ellipse(7, 7, 4), '#3D2436'),
  }),
};

/** Who belongs together, in the order of the names. */
const COUPLES: readonly (readonly [Drawing, Drawing])[] = [
  [P('locked'), P('old-key')],
  [P('sewing-needle'), P('thread')],
  [P('cooking'), thing.lid],
  [P('toothbrush'), thing.tube],
  [P('nut-and-bolt'), thing.nut],
  [thing.bow, thing.arrow],
  [thing.board, thing.chalk],
  [thing.racket, thing.shuttle],
  [P('envelope'), thing.stamp],
  [P('teapot'), P('teacup-without-handle')],
  [P('fishing-pole'), thing.hook],
  [P('broom'), thing.pan],
  [P('candle'), thing.match],
  [thing.button, thing.hole],
  [glove('#E0342A'), glove('#3F7FD0')],
];

export default pictures('f22016', {
  bg: scene(place('smallShop.shelves', { size: 'full', time: 'night' })),
  ...Object.fromEntries(
    COUPLES.flatMap(([left, right], i) => [
      [`l${i + 1}`, left],
      [`r${i + 1}`, right],
      [i + 1, pair(left, right)],
    ]),
  ),
  approved: stack(
    cel(roundRect(-270, -200, 540, 400, 30), '#FFF6E3'),
    line('M-238,-168H238V168H-238z', '#F2C14E', 6),
    prop('cat', 210, { y: 20 }),
    at(glove('#E0453A'), -178, 30, { scale: 1.9, turn: -10 }),
    at(glove('#3F86D0'), 178, 30, { scale: 1.9, turn: 10, flip: true }),
    prop('red-heart', 70, { y: -132 }),
    at(
      stack(line(roundRect(-74, -34, 148, 68, 12), '#E0453A', 8), at(words('批准', 44, { colour: '#E0453A' }), 0, 2)),
      96,
      128,
      {
        turn: -12,
      },
    ),
  ),
  banner: poster(
    '#D9453A',
    'dots',
    [prop('locked', 120), 92, 96],
    [prop('old-key', 120), 214, 100],
    [prop('red-heart', 56), 151, 44],
    [prop('rose', 40), 70, 52],
  ),
});
