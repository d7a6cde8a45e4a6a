/** Two rooms in the rain, two floors apart, on one telephone line. */

import {
  armchair,
  at,
  cel,
  desk,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  note,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  sideBySide,
  stack,
} from '../../../../kit/index.ts';

const SELLER: PersonOptions = { hair: 'curly', outfit: 'shirt', colour: '#9FC5E8', wears: ['headphones'] };

/** What he offers, round by round; towards the end only excuses. */
const WARES = [
  'convenience-store',
  'satellite-antenna',
  'droplet',
  'input-latin-letters',
  'bus',
  'bed',
  'toothbrush',
  'clipboard',
  'antenna-bars',
  'alarm-clock',
  'flying-money',
];

export default pictures('f23720', {
  bg: sideBySide(
    scene(place('oneRoom.room', { size: 'half', weather: 'rain', middle: 620 })),
    scene(place('livingRoom', { size: 'half', weather: 'rain', middle: 420, accent: '#5CC94C' })),
  ),
  boy: rival(
    '罗索',
    { ...SELLER, look: 1 },
    {
      whole: [
        'hold happy',
        'think doubt',
        'cheeks shock',
        'hold sad',
        { pose: 'eat', mood: 'happy', holds: [undefined, prop('steaming-bowl', 70)] },
      ],
    },
  ),
  girl: rival('landlady', { pose: 'sit', armsDo: ['sit', 'phone'], look: -1 }, { head: ['happy', 'laugh', 'sleep'] }),
  ...Object.fromEntries(
    WARES.map((ware, i) => [`ware${i + 1}`, stack(cel(ellipse(0, 0, 56), '#FFFFFF'), prop(ware, 70))]),
  ),
  armchair: armchair({ width: 240, colour: '#FF9B5C' }),
  desk: stack(
    desk({ width: 330, height: 150 }),
    at(note(['第一句', '您好'], { width: 92, height: 74, turn: -5 }), 76, -184),
    prop('hot-beverage', 60, { x: -110, y: -176 }),
  ),
  shouji: prop('telephone', 92),
  seeds: stack(
    cel(ellipse(0, 16, 56, 20), '#FFFFFF'),
    fill(
      Array.from({ length: 16 }, (_, i) => ellipse(((i * 23) % 76) - 38, 6 + ((i * 7) % 14), 7, 4)).join(''),
      '#4A3A4A',
    ),
  ),
  kettle: stack(prop('teapot', 100), line('M30,-60q10,-16 0,-32M50,-56q10,-16 0,-32', '#FFFFFF', 7)),
  head1: head(SELLER),
  head2: head(LOOKS.landlady),
  banner: poster(
    '#6FA8C9',
    'stripes',
    [head({ ...LOOKS.landlady, mood: 'happy' }), 104, 98, { scale: 1.05 }],
    [prop('telephone-receiver', 110), 190, 100, { turn: 20 }],
    [prop('sweat-droplets', 50), 262, 52],
  ),
});
