/** A village school of old times on a spring afternoon; willow fluff drifts in. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  line,
  note,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
  words,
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
    { whole: ['scold angry', 'point doubt', 'hold sleep', { pose: 'cheeks', mood: 'sleep' }] },
  ),
  boy: rival(
    '书童',
    { age: 'child', hair: 'topknot', outfit: 'robe', colour: '#5FA8D3', mood: 'sleep' },
    {
      whole: [
        { pose: 'stand', tilt: 12 },
        { pose: 'hold', tilt: 12, holds: [undefined, at(prop('broom', 150), 0, -20, { turn: -20 })] },
      ],
    },
  ),
  girl: rival('陶琪', { ...GIRL, look: -1 }, { whole: ['hold happy', 'hips smug', 'think calm', 'cheeks sleep'] }),
  proof1: at(words('桂', 26, { colour: '#3D2436' }), 0, 0, { flip: true }),
  proof2: stack(
    prop('open-book', 96),
    cel('M-40,-8Q-30,-30 4,-24Q44,-26 42,0Q40,24 6,20Q-36,26 -40,-8z', '#8FD0F2', { line: 4 }),
    at(words('天', 22), -18, -4, { turn: -20 }),
    at(words('地', 22), 16, 4, { turn: 24 }),
  ),
  proof3: prop('nest-with-eggs', 92, { y: -26 }),
  chicks: stack(
    [-26, 0, 26].map((x, i) => prop('hatching-chick', 46, { x, y: -52 - (i % 2) * 8 })),
    prop('nest-with-eggs', 92, { y: -22 }),
  ),
  proof4: line('M-30,8L-62,0M-30,18H-64M-30,28L-60,38M30,8L62,0M30,18H64M30,28L60,38', '#2B1B33', 6),
  proof5: at(note(['天地'], { width: 92, height: 66 }), 10, -22, { turn: -12 }),
  proof6: prop('thong-sandal', 56),
  proof8: stack(
    cel(roundRect(-50, -38, 100, 76, 5), '#FFFFFF'),
    cel(path`M-32,18L-24,-16H24L32,18z`, '#FFD98A', { line: 4 }),
    fill(ellipse(-10, -4, 4) + ellipse(8, 4, 4) + ellipse(12, -8, 4), '#F08A3C'),
  ),
  desk1: desk(prop('teacup-without-handle', 46, { x: 84, y: -38 })),
  desk2: desk(prop('paintbrush', 60, { x: 74, y: -36 })),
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
