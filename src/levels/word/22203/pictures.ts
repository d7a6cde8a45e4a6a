/** A door in heavy snow, a row of white scooters, and a rider who reads his own chest. */
import { at, cel, live, pictures, place, poster, scene, words } from '../../../../kit/index.ts';

export default pictures('f22203', {
  bg: scene(place('street', { size: 'full', weather: 'snow', time: 'evening' })),
  rider: live('rider', { mood: 'doubt', pose: 'hips', outfit: 'hoodie', colour: '#E8605A' }),
  banner: poster(
    '#8FB8D9',
    'night',
    [cel('M-70,-60H70L104,-20L76,16L62,6V90H-62V6L-76,16L-104,-20z', '#E8605A'), 151, 92],
    [at(words('慢点骑', 34, { colour: '#FFFFFF' }), 0, 0), 151, 86],
    [at(words('趁热吃', 34, { colour: '#FFE0A8' }), 0, 0), 151, 128],
  ),
});
