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
  board: cel(roundRect(-34, -24, 68, 48, 5), '#3F8A6A'),
  pan: cel('M-30,-10H30L20,24H-20z', '#E88A4A'),
  nut: cel(polygon([-24, 0], [-12, -22], [12, -22], [24, 0], [12, 22], [-12, 22]), '#B9AFC6', {
    inside: fill(ellipse(0, 0, 9), '#3D2436'),
  }),
  button: cel(ellipse(0, 0, 26), '#E8605A', {
    inside: fill(ellipse(-7, -7, 4) + ellipse(7, -7, 4) + ellipse(-7, 7, 4) + ellipse(7, 7, 4), '#3D2436'),
  }),
};

export default pictures('f22016', {
  bg: scene(place('smallShop.shelves', { size: 'full', time: 'night' })),
  1: pair(P('locked'), P('old-key')),
  2: pair(P('sewing-needle'), P('thread')),
  3: pair(P('cooking'), thing.lid),
  4: pair(P('toothbrush'), thing.tube),
  5: pair(P('nut-and-bolt'), thing.nut),
  6: pair(P('bow-and-arrow'), P('bow-and-arrow')),
  7: pair(thing.board, thing.chalk),
  8: pair(P('badminton'), P('badminton')),
  9: pair(P('envelope'), thing.stamp),
  10: pair(P('teapot'), P('teacup-without-handle')),
  11: pair(P('fishing-pole'), thing.hook),
  12: pair(P('broom'), thing.pan),
  13: pair(P('candle'), thing.match),
  14: pair(thing.button, thing.hole),
  15: pair(glove('#E0342A'), glove('#3F7FD0')),
  banner: poster(
    '#D9453A',
    'dots',
    [prop('locked', 120), 92, 96],
    [prop('old-key', 120), 214, 100],
    [prop('red-heart', 56), 151, 44],
    [prop('rose', 40), 70, 52],
  ),
});
