/** The landing at three in the morning, and a ghost who is afraid of all of it. */
import {
  at,
  cel,
  fill,
  head,
  LOOKS,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

export default pictures('f23512', {
  bg: scene(place('stairs.landing', { size: 'full', time: 'night' })),
  banner: poster(
    '#2F2A5E',
    'night',
    [
      stack(
        cel(roundRect(-74, -96, 148, 210, 6), '#7C8FC9'),
        fill(roundRect(-10, -86, 20, 190, 2), '#2F2A5E'),
        at(head({ ...LOOKS.ghost, mood: 'scared' }), 0, 0, { scale: 0.8 }),
      ),
      151,
      96,
    ],
    [prop('kitchen-knife', 66), 52, 70],
    [prop('footprints', 60), 250, 130],
    [prop('ear', 56), 250, 56],
  ),
});
