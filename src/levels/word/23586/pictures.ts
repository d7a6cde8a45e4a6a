/** A hot pot at a steamed window; two telephones with their faces down. */
import {
  at,
  cel,
  ellipse,
  head,
  LOOKS,
  line,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const phone = stack(cel(roundRect(-40, -26, 80, 52, 12), '#4A4763'), cel(ellipse(-24, -10, 8), '#8F8AAE', { line: 3 }));

export default pictures('f23586', {
  bg: scene(place('restaurant.window', { time: 'evening', weather: 'snow', things: 'none' })),
  nan: rival('duanAn', { mood: 'smug', pose: 'crossed', look: 1 }),
  nv: rival('doctor', { mood: 'doubt', pose: 'think', look: -1, outfit: 'shirt', colour: '#9FD3C7' }),
  table: stack(
    cel(path`M-520,-70H520V120H-520z`, '#B8603F', { inside: line('M-520,-44H520', '#D98A5F', 8) }),
    prop('pot-of-food', 190, { y: -86 }),
    line('M-40,-190q-12,-20 0,-40t0,-40M10,-196q-12,-20 0,-40t0,-40', '#FFFFFF', 8, { opacity: 0.7 }),
    prop('cut-of-meat', 76, { x: -420, y: -70 }),
    prop('leafy-green', 76, { x: 420, y: -70 }),
  ),
  shouji: phone,
  head1: head(LOOKS.duanAn),
  head2: head(LOOKS.doctor),
  banner: poster(
    '#E8704A',
    'dots',
    [prop('pot-of-food', 130), 151, 78],
    [at(phone, 0, 0), 70, 150, { scale: 0.8 }],
    [at(phone, 0, 0), 232, 150, { scale: 0.8 }],
    [prop('backhand-index-pointing-down', 80), 62, 86],
    [prop('backhand-index-pointing-down', 80, { flip: true }), 242, 86],
  ),
});
