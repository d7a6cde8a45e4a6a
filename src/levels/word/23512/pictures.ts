/** The landing at three in the morning, and a ghost who is afraid of all of it. */

import {
  at,
  type CastName,
  cel,
  type Drawing,
  faceOf,
  fill,
  fit,
  fridge,
  head,
  LOOKS,
  type Mood,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

/** Who is up at this hour, in the order of the noises; the ninth neighbour is a fridge. */
const AWAKE: readonly (readonly [CastName, Mood] | Drawing)[] = [
  ['grandma', 'happy'],
  ['landlady', 'smug'],
  prop('cat', 54),
  ['heManyi', 'cry'],
  ['grandpa', 'calm'],
  ['chengGuo', 'laugh'],
  ['rider', 'doubt'],
  ['yanLi', 'angry'],
  ['chengNuo', 'scared'],
  fit(fridge(), 56, 56),
  ['ghost', 'shock'],
];

export default pictures('f23512', {
  bg: scene(place('stairs.landing', { size: 'full', time: 'night' })),
  ...Object.fromEntries(AWAKE.map((who, i) => [`${i + 1}b`, 'svg' in who ? who : faceOf(...who)])),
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
