/** A village school of old times on a spring afternoon; willow fluff drifts in. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  line,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const OLD: PersonOptions = {
  age: 'old',
  hair: 'topknot',
  hairColour: 'white',
  outfit: 'robe',
  colour: '#7C6FB0',
  wears: ['goatee'],
};
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'robe', colour: '#FF9AB0' };
const desk = (...things: Drawing[]) =>
  stack(
    cel(roundRect(-92, 0, 22, 60, 4), '#8A5A36'),
    cel(roundRect(70, 0, 22, 60, 4), '#8A5A36'),
    cel(roundRect(-116, -18, 232, 28, 8), '#B8763A'),
    things,
  );
const fluff = fill(
  Array.from({ length: 26 }, (_, i) => ellipse((i * 173) % 1000, 130 + ((i * 97) % 420), 5 + (i % 3) * 2)).join(''),
  '#FFFFFF',
  { opacity: 0.85 },
);
const ruler = stack(
  cel(roundRect(-70, -13, 140, 26, 5), '#D9974A'),
  line('M-50,-12v10M-25,-12v10M0,-12v10M25,-12v10M50,-12v10', '#8A5A36', 4),
);

export default pictures('f22913', {
  bg: scene(place('classroom.old', { view: 'garden', things: 'none' }), put(fluff, 0, 0)),
  oldMan: rival(
    '老先生',
    { ...OLD, look: 1 },
    {
      whole: [
        'scold angry',
        'think doubt',
        'point shock',
        'point doubt',
        'cover sleep',
        'ears angry',
        'hips doubt',
        'give doubt',
        'cheeks shy',
        'cheeks sleep',
      ],
    },
  ),
  boy: rival('书童', {
    age: 'child',
    hair: 'topknot',
    outfit: 'robe',
    colour: '#5FA8D3',
    mood: 'sleep',
    pose: 'hold',
    holds: [undefined, ruler],
  }),
  girl: rival(
    '陶琪',
    { ...GIRL, look: -1 },
    {
      whole: [
        'salute scared',
        'cheeks happy',
        { pose: 'up', mood: 'smug', holds: [undefined, at(prop('open-book', 84), 0, 0, { turn: 180 })] },
        { pose: 'hold', mood: 'shy', wears: ['ink'] },
        { pose: 'give', mood: 'happy', wears: ['ink'], holds: [prop('cherry-blossom', 60), undefined] },
        { pose: 'think', mood: 'calm', wears: ['ink'] },
        { pose: 'point', mood: 'wink', wears: ['ink'] },
        { pose: 'give', mood: 'smug', wears: ['ink'], holds: [prop('memo', 76), undefined] },
        { pose: 'up', mood: 'laugh', wears: ['ink'] },
        { pose: 'cheeks', mood: 'sleep', wears: ['ink'] },
      ],
    },
  ),
  desk1: desk(prop('teacup-without-handle', 46, { x: 70, y: -38 }), prop('open-book', 84, { x: -24, y: -36 })),
  desk2: desk(prop('memo', 70, { x: -40, y: -40 }), prop('paintbrush', 60, { x: 50, y: -36 })),
  ruler,
  head1: head(OLD),
  head2: head(GIRL),
  banner: poster(
    '#F2A65A',
    'rays',
    [head({ ...OLD, mood: 'sleep' }), 130, 106, { scale: 1.1, turn: -12 }],
    [prop('open-book', 120), 124, 50, { turn: -14 }],
    [ruler, 236, 110, { turn: -62 }],
  ),
});
