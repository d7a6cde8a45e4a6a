/** The night desk of a hospital, hungry for an hour and ten calls. */
import {
  at,
  bust,
  cel,
  creature,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  head,
  LOOKS,
  line,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

/** Where he is, beside each answer. */
const WHERE: readonly Drawing[] = [
  prop('ewe', 58),
  prop('red-paper-lantern', 54),
  prop('elevator', 52),
  prop('locomotive', 54),
  prop('duck', 54),
  prop('barber-pole', 52),
  prop('cloud-with-lightning', 56),
  faceOf('duanAn', 'sleep'),
  prop('school', 52),
  prop('door', 52),
];

/** Lights are on where she waits. */
const hospital = stack(
  cel(roundRect(-110, -300, 220, 300, 8), '#DDEBEE'),
  [-70, 0, 70].map((x) => [-196, -132].map((y) => cel(roundRect(x - 22, y, 44, 40, 4), '#FFE08A', { line: 4 }))),
  fill('M-12,-282H12V-262H32V-238H12V-218H-12V-238H-32V-262H-12z', '#2FA8A0'),
);

export default pictures('f23358', {
  bg: scene(place('clinic.surgery', { size: 'full', time: 'night', things: 'none' })),
  gallery: scene(
    place('road.fields', { time: 'night', things: 'none' }),
    put(fill('M0,0H1000V60H0z', '#4E4A86'), 0, 466),
    put(line('M0,0H1000', '#8F89C9', 6, { dash: '44 30' }), 0, 492),
    put(hospital, 880, 470),
  ),
  doctor: rival('doctor', { look: -1, pose: 'phone' }, { head: ['calm', 'doubt', 'sad', 'sick', 'happy'] }),
  rider: creature(
    '马尚',
    stack(
      at(bust({ ...LOOKS.rider, mood: 'scared', look: 1, shadow: false }, 60), 0, 0),
      prop('motor-scooter', 130, { y: 20, flip: true }),
    ),
  ),
  ...Object.fromEntries(WHERE.map((where, i) => [`${i + 1}b`, where])),
  arrived: stack(
    cel(roundRect(-190, -250, 380, 500, 16), '#8A5B4A'),
    cel(roundRect(-164, -224, 328, 474, 8), '#FFE9A8'),
    at(bust({ ...LOOKS.rider, mood: 'laugh', armsDo: [undefined, 'give'], shadow: false }, 120), 0, 250, {
      scale: 1.5,
    }),
    prop('takeaway', 110, { x: 108, y: 120 }),
    cel(path`M-190,-250L-300,-200V290L-190,250z`, '#A8705A'),
    cel(ellipse(-214, 30, 12), '#F2C14E', { line: 4 }),
  ),
  banner: poster(
    '#6FA86A',
    'stripes',
    [head({ ...LOOKS.rider, mood: 'scared' }), 151, 96],
    [prop('ewe', 92), 50, 120],
    [prop('ewe', 92, { flip: true }), 254, 120],
    [prop('mobile-phone', 60), 200, 70],
  ),
});
