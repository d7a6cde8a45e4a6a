/** A Sunday afternoon, two cold cups of tea, and orange hair on everything. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  type PersonOptions,
  path,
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

const HE: PersonOptions = {
  hair: 'receding',
  hairColour: 'brown',
  outfit: 'suit',
  colour: '#E88AA8',
  wears: ['moustache'],
};
const SHE: PersonOptions = { sex: 'f', hair: 'twin', hairColour: 'pink', outfit: 'dress', colour: '#FFD9E6' };
const frame = (inside: Drawing) => stack(cel(roundRect(-110, -100, 220, 210, 6), '#FFF6E3'), inside);
const paws = fill(
  [
    [-50, 60],
    [-16, 20],
    [22, -16],
    [56, -52],
  ]
    .map(
      ([x = 0, y = 0]) =>
        ellipse(x, y + 6, 11, 9) +
        ellipse(x - 11, y - 6, 5, 6) +
        ellipse(x, y - 11, 5, 6) +
        ellipse(x + 11, y - 6, 5, 6),
    )
    .join(''),
  '#C98A4E',
);

export default pictures('f22202', {
  bg: scene(place('livingRoom', { things: 'furniture', without: ['window'] })),
  doctor: rival(
    'doctor',
    { look: 1 },
    {
      whole: ['point doubt', 'hips smug', 'scold shock', 'point calm', 'crossed smug', 'give calm'],
    },
  ),
  girl: rival(
    '任真',
    { ...SHE, look: 1 },
    {
      whole: ['hold love', 'cheeks love', 'cover shy', 'think doubt', 'crossed doubt', 'hips angry', 'up love'],
    },
  ),
  boy: rival(
    '尤礼',
    { ...HE, look: -1 },
    {
      whole: [
        { pose: 'give', mood: 'wink', holds: [prop('bouquet', 90), undefined] },
        'cover love',
        'cheeks shy',
        'bar scared',
        'shrug scared',
        'ears cry',
      ],
    },
  ),
  window: frame(
    stack(
      fill(roundRect(-96, -86, 192, 182, 3), '#8FD0F2'),
      cel(path`M-98,-88H2V96H-98z`, '#E8608A', { inside: line('M-70,-80V90M-40,-80V90M-12,-80V90', '#C94A74', 6) }),
      cel(path`M-2,-88H98V96H-2z`, '#E8608A', { inside: line('M24,-80V90M52,-80V90M80,-80V90', '#C94A74', 6) }),
    ),
  ),
  manager: prop('cat', 120, { flip: true }),
  glass: frame(stack(fill(roundRect(-96, -86, 192, 182, 3), '#BFE6F8'), paws)),
  phone: stack(
    cel(roundRect(-30, -48, 60, 96, 10), '#4A4763'),
    fill(roundRect(-23, -38, 46, 74, 4), '#FFE9A8'),
    prop('cat-face', 40, { line: 3 }),
  ),
  metroCard: stack(
    cel(roundRect(-46, -30, 92, 60, 8), '#3FA7D6'),
    at(words('罐头站', 22, { colour: '#FFFFFF' }), 0, 0),
  ),
  sweeper: stack(
    cel(ellipse(0, 0, 56, 28), '#D9DEEE'),
    cel(ellipse(0, -6, 30, 13), '#5A5F86'),
    fill(ellipse(-44, 20, 16, 8) + ellipse(40, 22, 18, 8), '#F2A65A'),
  ),
  notebook: prop('laptop', 100),
  redBook: stack(cel(roundRect(-36, -46, 72, 92, 6), '#D9352A'), at(words('房本', 28, { colour: '#FFD75E' }), 0, -4)),
  rose: prop('rose', 90),
  head1: head(LOOKS.doctor),
  head2: head(HE),
  banner: poster(
    '#F5A8C0',
    'dots',
    [head({ ...HE, mood: 'wink' }), 110, 92, { scale: 1.05 }],
    [line('M200,170C250,170 262,110 232,70C214,46 240,24 262,40', '#3D2436', 34), 0, 0],
    [line('M200,170C250,170 262,110 232,70C214,46 240,24 262,40', '#F2A65A', 22), 0, 0],
  ),
});
