/** The night desk of a hospital, hungry for an hour and ten calls. */
import { head, LOOKS, pictures, place, poster, prop, scene } from '../../../../kit/index.ts';

export default pictures('f23358', {
  bg: scene(place('clinic.surgery', { size: 'full', time: 'night' })),
  banner: poster(
    '#6FA86A',
    'stripes',
    [head({ ...LOOKS.rider, mood: 'scared' }), 151, 96],
    [prop('ewe', 92), 50, 120],
    [prop('ewe', 92, { flip: true }), 254, 120],
    [prop('mobile-phone', 60), 200, 70],
  ),
});
