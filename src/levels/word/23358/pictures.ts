/** The night desk of a hospital, hungry for an hour and ten calls. */
import {
  at,
  bust,
  cel,
  type Drawing,
  ellipse,
  faceOf,
  head,
  LOOKS,
  path,
  pictures,
  place,
  poster,
  prop,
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

export default pictures('f23358', {
  bg: scene(place('clinic.surgery', { size: 'full', time: 'night' })),
  ...Object.fromEntries(WHERE.map((where, i) => [`${i + 1}b`, where])),
  arrived: stack(
    cel(roundRect(-190, -250, 380, 500, 16), '#8A5B4A'),
    cel(roundRect(-164, -224, 328, 474, 8), '#FFE9A8'),
    at(bust({ ...LOOKS.rider, mood: 'laugh', armsDo: [undefined, 'give'], shadow: false }, 120), 0, 250, {
      scale: 1.5,
    }),
    prop('takeout-box', 110, { x: 108, y: 120 }),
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
