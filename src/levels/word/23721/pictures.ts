/** A country kitchen on the last day of the year; the stove is cold and the seaside suspiciously near. */

import {
  cel,
  ellipse,
  head,
  line,
  note,
  onFeet,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const SISTER: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'hoodie', colour: '#E8605A' };
const BROTHER: PersonOptions = { hair: 'spiky', outfit: 'hoodie', colour: '#5FA8D3' };
const pan = prop('cooking', 120);

/** One after each round that the two cook together. */
const DISHES = [
  'steaming-bowl',
  'leafy-green',
  'pot-of-food',
  'poultry-leg',
  'dumpling',
  'cooked-rice',
  'shallow-pan-of-food',
  'cut-of-meat',
  'shrimp',
];

export default pictures('f23721', {
  bg: scene(place('countryHall.warm', { festive: true, weather: 'snow' })),
  nan: rival(
    '二宝',
    { ...BROTHER, look: 1 },
    {
      whole: [
        { mood: 'doubt', pose: 'hold', holds: [undefined, prop('kitchen-knife', 70)] },
        { mood: 'happy', pose: 'give', holds: [undefined, prop('fish', 84)] },
        'salute happy',
        'ears shock',
      ],
    },
  ),
  nv: rival(
    '大宝',
    { ...SISTER, look: -1 },
    {
      whole: [
        'point angry',
        'hips doubt',
        { pose: 'hips', mood: 'smug', wears: ['chef'] },
        { pose: 'give', mood: 'happy', wears: ['chef'], holds: [undefined, prop('spoon', 76)] },
      ],
    },
  ),
  ma: rival('妈', {
    sex: 'f',
    hair: 'curly',
    hairColour: 'brown',
    outfit: 'dress',
    colour: '#FFB54A',
    wears: ['sunglasses'],
    mood: 'happy',
    pose: 'wave',
  }),
  ba: rival('爸', {
    hair: 'receding',
    outfit: 'tee',
    colour: '#6FC9B0',
    wears: ['sunglasses'],
    mood: 'happy',
    pose: 'hips',
  }),
  tub: stack(cel(path`M-70,-20H70L56,46H-56z`, '#8FB8D9'), cel(ellipse(0, -20, 70, 16), '#CFEFFF')),
  fish: prop('fish', 80, { turn: -20 }),
  cat: onFeet(prop('cat', 110)),
  burnt: onFeet(
    stack(
      cel(ellipse(0, 10, 32, 13), '#FFFFFF'),
      cel('M-24,8Q-26,-20 0,-20Q26,-20 24,8z', '#4A3A4A'),
      line('M-10,-30q-8,-12 0,-24M10,-30q8,-12 0,-24', '#8A7F92', 6),
    ),
  ),
  ...Object.fromEntries(DISHES.map((dish, i) => [`dish${i + 1}`, onFeet(prop(dish, 62))])),
  pan,
  head1: head(BROTHER),
  head2: head(SISTER),
  banner: poster(
    '#D9453A',
    'dots',
    [note(['爸妈', '去海边了'], { width: 120, height: 96, turn: -6 }), 92, 92],
    [pan, 218, 92],
  ),
});
