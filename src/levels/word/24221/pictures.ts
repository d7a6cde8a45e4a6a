/** Under the tree on the moon, with the Earth coming up and a pillow in the wrong place. */

import {
  at,
  cel,
  creature,
  ellipse,
  fill,
  gradient,
  head,
  line,
  ownScene,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  stack,
  stoneStool,
} from '../../../../kit/index.ts';

const SHE: PersonOptions = { sex: 'f', hair: 'long', outfit: 'robe', colour: '#F7C6DE', wears: ['flower'] };
const HE: PersonOptions = { strong: true, hair: 'topknot', outfit: 'vest', colour: '#8A6A4A', wears: ['beard'] };
const pillow = cel('M-60,-30Q0,-44 60,-30Q70,0 60,30Q0,44 -60,30Q-70,0 -60,-30z', '#FFFFFF', {
  inside: fill(ellipse(-20, -6, 7) + ellipse(14, 10, 7) + ellipse(30, -14, 6), '#FFC94D'),
});
/** What has come down from the tree, in a low heap. */
const blossoms = stack(
  [0, 1, 2].flatMap((row) =>
    Array.from({ length: 6 - row * 2 }, (_, i) =>
      cel(ellipse(-50 + row * 20 + i * 20, 10 - row * 12, 10, 9), i % 2 ? '#FFC94D' : '#FFDF8A', { line: 3.5 }),
    ),
  ),
);
const moon = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#1B1E4A', '#4A4590'])),
  fill(
    Array.from({ length: 70 }, (_, i) => ellipse((i * 137) % 1000, (i * 83) % 520, 2 + (i % 3))).join(''),
    '#FFFFFF',
  ),
  prop('globe-showing-asia-australia', 190, { x: 800, y: 260 }),
  cel('M-20,560Q500,470 1020,560V800H-20z', '#F5E6A8', {
    inside: fill(
      ellipse(150, 640, 70, 22) + ellipse(470, 600, 46, 14) + ellipse(860, 650, 90, 26) + ellipse(560, 740, 80, 20),
      '#DCC77E',
    ),
  }),
  cel('M96,600C120,470 90,380 120,250L176,250C170,380 176,480 196,604z', '#9A6A44', {
    inside: line('M110,500H150M116,470L170,488', '#6B4630', 9),
  }),
  [
    [60, 240, 90],
    [180, 180, 110],
    [290, 250, 84],
    [150, 290, 90],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r, r * 0.72), '#4FA872')),
  fill(
    Array.from({ length: 34 }, (_, i) => ellipse(20 + ((i * 61) % 320), 150 + ((i * 41) % 190), 6)).join(''),
    '#FFC94D',
  ),
);

export default pictures('f24221', {
  bg: moon,
  panguan: creature('玉兔', prop('rabbit', 130)),
  nan: rival(
    '吴刚',
    { ...HE, look: 1 },
    {
      whole: [
        { pose: 'hold', mood: 'calm', holds: [prop('axe', 120), undefined] },
        { pose: 'hips', mood: 'doubt', holds: [undefined, prop('scroll', 80)] },
        { pose: 'sit', mood: 'doubt', holds: [undefined, prop('axe', 120)] },
        { pose: 'sit', mood: 'shy' },
      ],
    },
  ),
  stool: stoneStool(),
  nv: rival(
    '嫦娥',
    { ...SHE, pose: 'hold', look: -1, holds: [undefined, at(pillow, -10, 0)] },
    { head: ['angry', 'doubt', 'sad', 'happy', 'shy'] },
  ),
  gift1: prop('adhesive-bandage', 74),
  gift3: stack(prop('broom', 110, { x: 20, y: -34 }), blossoms),
  gift4: cel('M-40,-22Q0,-34 40,-22L46,20Q0,34 -46,20z', '#FFFFFF', {
    inside: line('M-40,0Q0,-12 42,0', '#BFD9F5', 6),
  }),
  gift5: prop('spiral-calendar', 78),
  gift6: stack(cel('M-36,-12H36Q32,32 0,32Q-32,32 -36,-12z', '#C9B8A0'), prop('herb', 56, { y: -30 })),
  gift7: prop('teapot', 92),
  petals: blossoms,
  pillow,
  head1: head(HE),
  head2: head(SHE),
  banner: poster(
    '#2E2F6E',
    'night',
    [cel(ellipse(0, 0, 150), '#F5E6A8'), 151, 230],
    [head({ ...SHE, mood: 'angry' }), 106, 96],
    [pillow, 196, 124, { scale: 1.1, turn: -14 }],
  ),
});
