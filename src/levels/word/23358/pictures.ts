/** The night desk of a hospital, hungry for an hour and ten calls. */
import { type Drawing, faceOf, head, LOOKS, pictures, place, poster, prop, scene } from '../../../../kit/index.ts';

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
  banner: poster(
    '#6FA86A',
    'stripes',
    [head({ ...LOOKS.rider, mood: 'scared' }), 151, 96],
    [prop('ewe', 92), 50, 120],
    [prop('ewe', 92, { flip: true }), 254, 120],
    [prop('mobile-phone', 60), 200, 70],
  ),
});
