/** Noon under the apricot tree: twelve dishes, three languages, one of them food. */

import {
  cel,
  ellipse,
  fill,
  head,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  scene,
  slipper,
  stack,
} from '../../../../kit/index.ts';

const MOTHER: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', colour: '#C8605A' };
const WIFE: PersonOptions = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'blonde',
  skin: 'fair',
  outfit: 'dress',
  colour: '#7FC3DC',
};
const fruit = fill(
  Array.from({ length: 26 }, (_, i) => ellipse(60 + ((i * 137) % 880), 120 + ((i * 53) % 130), 13)).join(''),
  '#FFA63B',
);

export default pictures('f24515', {
  bg: scene(
    place('village', { time: 'day' }),
    put(
      stack(
        [90, 300, 520, 740, 930].map((x, i) =>
          cel(ellipse(x, 150 + (i % 2) * 26, 150, 86), i % 2 ? '#6CBF5A' : '#5AAE55'),
        ),
        fruit,
      ),
      0,
      0,
    ),
  ),
  nan: rival(
    '秦译',
    { hair: 'short', outfit: 'shirt', colour: '#FFFFFF', wears: ['glasses'] },
    { whole: ['shrug scared', 'hold happy', 'shrug shock', 'point wink'] },
  ),
  ma: rival(
    '婆婆',
    { ...MOTHER, look: 1 },
    {
      whole: [
        'hips doubt',
        'point angry',
        { pose: 'give', mood: 'doubt', holds: [undefined, slipper(80, '#C8605A')] },
        'scold angry',
        'hips smug',
        { pose: 'give', mood: 'sad', holds: [undefined, prop('steaming-bowl', 80)] },
        { pose: 'give', mood: 'doubt', holds: [undefined, prop('luggage', 90)] },
        'think doubt',
      ],
    },
  ),
  nv: rival(
    '米娅',
    { ...WIFE, pose: 'hold', look: -1 },
    {
      whole: [
        { mood: 'happy' },
        { mood: 'happy', wears: ['shawl'] },
        { mood: 'laugh', wears: ['shawl'], shoes: '#C8605A' },
        { mood: 'love', wears: ['shawl'], shoes: '#C8605A', holds: [prop('tangerine', 64), undefined] },
      ],
    },
  ),
  bite: prop('dumpling', 58),
  table: stack(
    cel(ellipse(0, 20, 330, 56), '#B8763A'),
    ['dumpling', 'pot-of-food', 'poultry-leg', 'curry-rice', 'green-salad', 'steaming-bowl', 'shrimp'].map((food, i) =>
      prop(food, 70, { x: -252 + i * 84, y: (i % 2) * 22 - 4, line: 4 }),
    ),
  ),
  apricot: prop('tangerine', 70),
  banner: poster(
    '#7FB069',
    'dots',
    [head({ ...MOTHER, mood: 'doubt' }), 62, 100, { scale: 0.94 }],
    [head({ ...WIFE, mood: 'happy' }), 240, 100, { scale: 0.94 }],
    [prop('cherry-blossom', 60), 151, 52],
    [prop('speech-balloon', 90), 151, 116],
  ),
});
