/** A hot pot at a steamed window; two telephones with their faces down. */

import {
  at,
  cel,
  ellipse,
  guest,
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

/** What she longs to look up, question by question, in the steam. */
const STEAM = [
  'stopwatch',
  'leafy-green',
  'musical-notes',
  'umbrella-with-rain-drops',
  'octopus',
  'stethoscope',
  'camera',
  'alarm-clock',
  'thong-sandal',
];
const steam = (thing: string) =>
  stack(
    cel(
      path`M-40,74Q-84,70 -78,34Q-112,10 -82,-20Q-84,-66 -36,-62Q0,-98 38,-62Q86,-64 82,-18Q112,12 78,36Q82,72 40,74Q0,92 -40,74z`,
      '#FFFFFF',
      { shade: '#F3E6DC', line: 5 },
    ),
    prop(thing, 92, { y: 4 }),
  );
const phoneInHand = [undefined, prop('mobile-phone', 74)] as const;

export default pictures('f23586', {
  bg: scene(place('restaurant.window', { time: 'evening', weather: 'snow', things: 'none' })),
  nan: rival(
    'duanAn',
    { look: 1 },
    {
      whole: [
        { mood: 'smug', pose: 'crossed' },
        { mood: 'wink', pose: 'think' },
        { mood: 'laugh', pose: 'point' },
      ],
    },
  ),
  nv: rival(
    'doctor',
    { look: -1, outfit: 'shirt', colour: '#9FD3C7' },
    {
      whole: [
        { mood: 'doubt', pose: 'think' },
        { mood: 'scared', pose: 'cheeks' },
        { mood: 'laugh', pose: 'point' },
      ],
    },
  ),
  ...Object.fromEntries(STEAM.map((thing, i) => [`steam${i + 1}`, steam(thing)])),
  table: stack(
    cel(path`M-520,-70H520V120H-520z`, '#B8603F', { inside: line('M-520,-44H520', '#D98A5F', 8) }),
    prop('pot-of-food', 190, { y: -86 }),
    line('M-40,-190q-12,-20 0,-40t0,-40M10,-196q-12,-20 0,-40t0,-40', '#FFFFFF', 8, { opacity: 0.7 }),
    prop('cut-of-meat', 76, { x: -420, y: -70 }),
    prop('leafy-green', 76, { x: 420, y: -70 }),
  ),
  waiter: guest('服务员', { outfit: 'apron', colour: '#E0453A', mood: 'shock', pose: 'hold', holds: phoneInHand }),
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
