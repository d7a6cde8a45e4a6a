/** The kitchen of an old restaurant on a Sunday noon, and a menu in thirty pieces. */
import { cel, ellipse, head, LOOKS, pictures, place, poster, prop, scene, stack } from '../../../../kit/index.ts';

const P = (name: string) => prop(name, 84);

export default pictures('f23359', {
  bg: scene(place('restaurant.hatch', { size: 'full' })),
  1: stack(P('spaghetti'), prop('ant', 36, { x: 30, y: -24, line: 3 })),
  2: stack(P('curry-rice'), prop('lion', 40, { x: 30, y: -26, line: 3 })),
  3: stack(P('shallow-pan-of-food'), prop('red-heart', 34, { x: 32, y: -28, line: 3 })),
  4: stack(P('fish'), prop('chipmunk', 40, { x: 30, y: -28, line: 3 })),
  5: stack(P('hot-pepper'), prop('tiger-face', 38, { x: 30, y: -24, line: 3 })),
  6: stack(P('bento-box'), prop('fish', 38, { x: 30, y: -30, line: 3 })),
  7: P('moon-cake'),
  8: stack(P('dango'), prop('horse-face', 38, { x: 30, y: -26, line: 3 })),
  9: stack(P('steaming-bowl'), prop('dragon-face', 40, { x: 32, y: -26, line: 3 })),
  10: stack(P('steaming-bowl'), prop('bridge-at-night', 38, { x: 32, y: -28, line: 3 })),
  11: P('leafy-green'),
  12: stack(P('poultry-leg'), prop('sweat-droplets', 34, { x: 32, y: -26, line: 3 })),
  13: P('cloud'),
  14: stack(P('cut-of-meat'), prop('light-bulb', 36, { x: 32, y: -26, line: 3 })),
  15: P('cat-face'),
  banner: poster(
    '#E8605A',
    'rays',
    [stack(cel(ellipse(0, 30, 90, 24), '#FFFFFF'), prop('lion', 110, { y: -14 })), 190, 96],
    [head({ ...LOOKS.chengGuo, mood: 'doubt' }), 66, 104, { scale: 0.86 }],
    [prop('magnifying-glass-tilted-left', 76), 126, 66],
  ),
});
