/** The kitchen of an old restaurant on a Sunday noon, and a menu in thirty pieces. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  pictures,
  place,
  poster,
  potLid,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const P = (name: string) => prop(name, 84);

/** What a boy of eight expects of each half. */
const HALVES: readonly (readonly [string | Drawing, string | Drawing])[] = [
  ['ant', 'deciduous-tree'],
  ['lion', at(head({ ...LOOKS.chengGuo, mood: 'doubt' }), 0, 0, { scale: 0.42 })],
  ['couple-with-heart', 'lungs'],
  ['chipmunk', 'tropical-fish'],
  ['tiger-face', 'hot-pepper'],
  ['fish', 'cut-of-meat'],
  [at(head({ ...LOOKS.xuKe, mood: 'smug' }), 0, 0, { scale: 0.42 }), 'moon-cake'],
  ['donkey', 'roller-skate'],
  ['dragon-face', 'steaming-bowl'],
  ['bridge-at-night', 'longevity-noodles'],
  ['hot-springs', 'leafy-green'],
  ['drooling-face', 'chicken'],
  ['cloud', 'candy'],
  ['light-bulb', 'cow-face'],
  ['cat-face', 'ear'],
];
const drawn = (half: string | Drawing) => (typeof half === 'string' ? prop(half, 62) : half);

export default pictures('f23359', {
  bg: scene(place('restaurant.hatch', { size: 'full' })),
  1: stack(P('longevity-noodles'), prop('ant', 36, { x: 30, y: -24, line: 3 })),
  2: stack(P('curry-rice'), prop('lion', 40, { x: 30, y: -26, line: 3 })),
  3: stack(P('shallow-pan-of-food'), prop('red-heart', 34, { x: 32, y: -28, line: 3 })),
  4: stack(P('fish'), prop('chipmunk', 40, { x: 30, y: -28, line: 3 })),
  5: stack(P('hot-pepper'), prop('tiger-face', 38, { x: 30, y: -24, line: 3 })),
  6: stack(P('lunch-box'), prop('fish', 38, { x: 30, y: -30, line: 3 })),
  7: P('moon-cake'),
  8: stack(P('rice-cake'), prop('donkey', 38, { x: 30, y: -26, line: 3 })),
  9: stack(P('steaming-bowl'), prop('dragon-face', 40, { x: 32, y: -26, line: 3 })),
  10: stack(P('steaming-bowl'), prop('bridge-at-night', 38, { x: 32, y: -28, line: 3 })),
  11: P('leafy-green'),
  12: stack(P('poultry-leg'), prop('sweat-droplets', 34, { x: 32, y: -26, line: 3 })),
  13: P('cloud'),
  14: stack(P('cut-of-meat'), prop('light-bulb', 36, { x: 32, y: -26, line: 3 })),
  15: P('cat-face'),
  ...Object.fromEntries(
    HALVES.flatMap(([left, right], i) => [
      [`l${i + 1}`, drawn(left)],
      [`r${i + 1}`, drawn(right)],
    ]),
  ),
  lifted: stack(
    cel(roundRect(-270, -210, 540, 420, 30), '#FFE9C4'),
    at(potLid(210), 60, -140, { turn: 22 }),
    cel(ellipse(0, 128, 230, 48), '#FFFFFF', { inside: fill(ellipse(0, 122, 180, 30), '#E3EAF5') }),
    prop('cat', 170, { x: -86, y: 48 }),
    prop('cat', 170, { x: 86, y: 48, flip: true }),
  ),
  banner: poster(
    '#E8605A',
    'rays',
    [stack(cel(ellipse(0, 30, 90, 24), '#FFFFFF'), prop('lion', 110, { y: -14 })), 190, 96],
    [head({ ...LOOKS.chengGuo, mood: 'doubt' }), 66, 104, { scale: 0.86 }],
    [prop('magnifying-glass-tilted-left', 76), 126, 66],
  ),
});
