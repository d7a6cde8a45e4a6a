/** A footbridge at six in the evening, and a dinner at each end of the line. */

import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  ownScene,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const kitchen = (x: number, colour: string, tile: string) =>
  stack(
    cel(`M${x},0H${x + 330}V800H${x}z`, colour, { shift: [0, 0] }),
    line([1, 2, 3, 4].map((i) => `M${x + 10},${i * 110}H${x + 320}`).join(''), tile, 5),
    cel(roundRect(x + 10, 480, 310, 26, 6), '#FFF6E3'),
    prop('pot-of-food', 84, { x: x + 60, y: 450 }),
    prop('steaming-bowl', 66, { x: x + 270, y: 456 }),
  );
const bridge = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#5A4A9A', '#FF9E7A'])),
  fill(
    Array.from({ length: 8 }, (_, i) => `M${320 + i * 48},470v${-90 - ((i * 61) % 140)}h42v200h-42z`).join(''),
    '#4A3A72',
  ),
  fill(
    Array.from({ length: 30 }, (_, i) => ellipse(334 + ((i * 37) % 340), 480 + ((i * 23) % 90), 6)).join(''),
    '#FFE38A',
  ),
  cel('M300,580H700V800H300z', '#8A8FAE'),
  line('M330,470H670M360,470V590M430,470V590M500,470V590M570,470V590M640,470V590', '#D9DEEE', 9),
  kitchen(-20, '#BFE6DA', '#A0D0C2'),
  kitchen(690, '#F9CBD6', '#EFAEC0'),
  line('M310,0V780M690,0V780', '#3D2436', 18),
  line('M310,0V780M690,0V780', '#FFF6E3', 9),
);

/** What both have, what only 严丽 has, and what only 何曼仪 has, question by question. */
const KITCHENS = [
  ['fish', 'dumpling', 'poultry-leg'],
  ['red-paper-lantern', 'cat', 'tulip'],
  ['mobile-phone', 'spoon', 'broom'],
  ['grapes', 'red-apple', 'watermelon'],
  ['egg', 'tomato', 'leafy-green'],
  ['dog', 'duck', 'rabbit'],
  ['candy', 'shortcake', 'soft-ice-cream'],
  ['thong-sandal', 'chopsticks', 'teapot'],
] as const;
/** Two things on a tray of her own colour. */
const tray = (first: string, second: string, colour: string) =>
  stack(
    cel(roundRect(-82, 26, 164, 30, 10), colour),
    prop(first, 74, { x: -38, y: -4 }),
    prop(second, 74, { x: 40, y: -4 }),
  );

export default pictures('f23702', {
  bg: bridge,
  nan: rival(
    'chengNuo',
    {},
    {
      whole: [
        'cover scared',
        'hold shy',
        'shrug happy',
        { pose: 'salute', mood: 'wink', outfit: 'coat', colour: '#4F7FB8', wears: ['scarf'] },
      ],
    },
  ),
  nv1: rival('yanLi', { pose: 'phone', look: 1 }, { head: ['smug', 'doubt', 'happy', 'angry'] }),
  nv2: rival('heManyi', { pose: 'phone', look: -1 }, { head: ['smug', 'doubt', 'happy', 'shock'] }),
  ...Object.fromEntries(
    KITCHENS.flatMap(([both, hers, theirs], i) => [
      [`left${i + 1}`, tray(hers, both, '#35BDB2')],
      [`right${i + 1}`, tray(both, theirs, '#F58FB4')],
    ]),
  ),
  shouji: prop('mobile-phone', 90),
  call: stack(
    at(prop('mobile-phone', 150), -62, 0, { turn: 16 }),
    at(prop('mobile-phone', 150), 62, 0, { turn: -16 }),
    prop('red-heart', 58, { y: -96 }),
    prop('red-heart', 36, { x: 50, y: -128 }),
  ),
  head1: head(LOOKS.yanLi),
  head2: head(LOOKS.chengNuo),
  banner: poster(
    '#6A4FA8',
    'rays',
    [head({ ...LOOKS.chengNuo, mood: 'scared' }), 151, 96, { scale: 1.1 }],
    [prop('mobile-phone', 100), 66, 98, { turn: -8 }],
    [prop('mobile-phone', 100), 236, 98, { turn: 8 }],
  ),
});
