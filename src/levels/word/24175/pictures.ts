/** Grandfather's shed on an autumn morning: a repaired radio and a pot of tea. */
import { pictures, place, poster, prop, scene } from '../../../../kit/index.ts';

export default pictures('f24175', {
  bg: scene(place('workshop', { size: 'full', time: 'dawn' })),
  banner: poster(
    '#E89A4A',
    'rays',
    [prop('radio', 160), 151, 108],
    [prop('dumpling', 60), 66, 44, { turn: -14 }],
    [prop('dumpling', 52), 232, 40, { turn: 12 }],
    [prop('umbrella-with-rain-drops', 56), 262, 116],
  ),
});
