/** Grandfather's shed on an autumn morning: a repaired radio and a pot of tea. */
import {
  at,
  cel,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/** What each station ends with, in the order of the questions. */
const ENDS = [
  'umbrella-with-rain-drops',
  'droplet',
  'running-shoe',
  'teddy-bear',
  'goose',
  'light-bulb',
  'closed-umbrella',
  'ear',
  'wrench',
  'leg',
];

/** The weather map from now on. */
const forecast = stack(
  cel(roundRect(-262, -206, 524, 412, 28), '#8FCBEA', { line: 7 }),
  cel(roundRect(-214, -184, 428, 66, 16), '#FFFFFF', { line: 4 }),
  at(words('老程膝盖气象台', 42), 0, -150),
  prop('leg', 210, { x: -6, y: 66 }),
  prop('cloud-with-rain', 150, { x: -180, y: 0 }),
  prop('cloud-with-rain', 150, { x: 180, y: -30 }),
  prop('umbrella', 92, { x: -160, y: 136 }),
  prop('umbrella', 92, { x: 160, y: 136 }),
);

export default pictures('f24175', {
  forecast,
  bg: scene(place('workshop', { size: 'full', time: 'dawn' })),
  ...Object.fromEntries(ENDS.map((thing, i) => [`${i + 1}b`, prop(thing, 54)])),
  gallery: scene(place('workshop', { time: 'dawn', things: 'none' })),
  grandpa: rival('grandpa', { look: 1, pose: 'think' }, { head: ['doubt', 'smug', 'happy', 'calm', 'shock'] }),
  bench: stack(cel(roundRect(-520, -30, 1040, 120, 8), '#B8763A'), cel(roundRect(-530, -44, 1060, 28, 10), '#E8A860')),
  radio: prop('radio', 190),
  banner: poster(
    '#E89A4A',
    'rays',
    [prop('radio', 160), 151, 108],
    [prop('dumpling', 60), 66, 44, { turn: -14 }],
    [prop('dumpling', 52), 232, 40, { turn: 12 }],
    [prop('umbrella-with-rain-drops', 56), 262, 116],
  ),
});
