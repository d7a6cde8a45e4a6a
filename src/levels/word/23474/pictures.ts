/** One lamp in the kitchen: she keeps her face, and her shadow says what she means. */
import {
  at,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rival,
  rod,
  rollingPin,
  roundRect,
  silhouette,
  stack,
  words,
} from '../../../../kit/index.ts';

/** What each sentence comes down to, in their order. */
const GIFTS = [
  'spiral-calendar',
  'red-question-mark',
  'mans-shoe',
  'coat',
  'clapping-hands',
  'telephone',
  'pot-of-food',
  'dumpling',
  'sponge',
  'shopping-bags',
  'mirror',
];

const SHADE = '#8A5A6E';
const shadowOf = (drawing: Drawing) => silhouette(drawing, SHADE);
const thing = (name: string, size: number, x: number, y: number, turn = 0) => {
  const shape = prop(name, size, { line: 0 });
  return at(stack(shadowOf(shape), dyed(shape, '#9A6A7C')), x, -y, { turn });
};
/** Her shadow does what she means; things are a little lighter, so that they can be told from it. */
const acting = (does: PersonOptions, ...things: Drawing[]) =>
  stack(shadowOf(person({ ...LOOKS.yanLi, shadow: false, ...does })), things);
const half = (x: number, turn: number, flip = false) =>
  at(
    stack(
      fill('M-40,-50H22L10,-30L24,-12L8,8L22,28L12,50H-40z', '#A87A84'),
      line('M-30,-34H6M-30,-14H8M-30,6H0M-30,26H6', SHADE, 6),
    ),
    x,
    -318,
    { turn, flip },
  );
const puff = (x: number, y: number, size: number) =>
  fill(
    ellipse(x, -y, size) + ellipse(x + size, -y + 6, size * 0.8) + ellipse(x + size * 0.4, -y - size * 0.7, size * 0.8),
    '#B98A90',
  );
/** What he takes home with him, whether he likes it or not. */
const stuffed = stack(
  thing('leafy-green', 116, 92, 290, -26),
  thing('ear-of-corn', 112, 138, 312, 4),
  thing('poultry-leg', 112, 186, 288, 26),
  fill('M70,-252H208L198,-120H80z', '#7A4A5E'),
  line('M70,-246H208M104,-250V-214Q138,-190 172,-214V-250', '#B98A90', 7),
);
const ACTS: readonly Drawing[] = [
  // Tears the page off.
  acting({ armsDo: [{ to: [-100, 270] }, { to: [100, 270] }] }, half(-104, -14), half(108, 14, true)),
  // Boils over.
  acting({ pose: 'hips' }, puff(92, 300, 22), puff(128, 344, 28), puff(-112, 300, 22), puff(-146, 344, 28)),
  // Looks for something under her hand, on one shoe.
  acting({ armsDo: ['eyes', { to: [112, 250] }] }, thing('mans-shoe', 116, 136, 290, -14)),
  acting({ armsDo: [{ to: [84, 226] }, { to: [120, 270] }] }, thing('coat', 170, 136, 250)),
  // Cups an ear.
  acting({ armsDo: ['hips', { to: [84, 296] }] }, thing('clapping-hands', 104, 156, 330)),
  acting({ armsDo: ['hips', { to: [116, 240] }] }, thing('telephone', 112, 130, 292)),
  // A tower on one hand.
  acting(
    { armsDo: ['hips', { to: [112, 216] }] },
    ...[0, 1, 2, 3].map((i) => thing('pot-of-food', 96, 124 + (i % 2) * 10, 250 + i * 52, i % 2 ? 6 : -6)),
  ),
  acting(
    { armsDo: [{ to: [-60, 232] }, { to: [150, 250] }] },
    at(stack(shadowOf(rollingPin(190)), dyed(rollingPin(190), '#9A6A7C')), 130, -262, { turn: 30 }),
  ),
  acting(
    { armsDo: ['hips', { to: [112, 250] }] },
    thing('sponge', 104, 132, 286),
    fill(ellipse(96, -350, 14) + ellipse(134, -376, 20) + ellipse(170, -346, 12), '#C99A9C'),
  ),
  // Pushes one more thing into the bag that he takes home.
  acting({ armsDo: ['hips', { to: [104, 290] }] }, at(stuffed, 22, 0)),
  // Held before his face.
  acting({ armsDo: ['hips', { to: [130, 220] }] }, thing('mirror', 130, 150, 270)),
];
const HEART = 'M0,30C-56,-8 -36,-44 -12,-38Q-3,-36 0,-26Q3,-36 12,-38C36,-44 56,-8 0,30z';
/** What her face would never do. */
const hug = stack(
  // On the wall he is still as small as she sees him.
  at(silhouette(person({ ...LOOKS.chengNuo, shadow: false }), '#B07A74'), 74, 0, { turn: -9, scale: 0.84 }),
  at(silhouette(person({ ...LOOKS.yanLi, shadow: false }), SHADE), -74, 0, { turn: 5 }),
  line('M-84,-168Q10,-128 108,-176M-84,-146Q0,-84 92,-116', SHADE, 27),
  fill(ellipse(112, -178, 19) + ellipse(96, -118, 19), SHADE),
  at(fill(HEART, SHADE), 88, -372, { scale: 0.8 }),
);
/** Of a slipper, raised as mothers do. */
const SOLE = 'M0,-62C30,-62 38,-34 32,-6C26,18 32,60 0,62C-32,60 -26,18 -32,-6C-38,-34 -30,-62 0,-62z';
const sandal = stack(cel(SOLE, '#FF7FA0'), rod('M-25,6Q-16,-22 0,-32Q16,-22 25,6', '#FFF3B0', 8, { line: 3.5 }));
const lamplight = (x: number, y: number, size: number) =>
  stack(
    fill(ellipse(x, y, size), '#F9C56B'),
    fill(ellipse(x, y, size * 0.84), '#FFD98A'),
    fill(ellipse(x, y, size * 0.66), '#FFE9B0'),
  );
const dictionary = stack(
  cel(roundRect(-92, -58, 184, 64, 8), '#D9453A', { inside: fill('M-92,-12H92V-2H-92z', '#FFF6E3') }),
  at(words('严丽话词典', 29, { colour: '#FFE9A0' }), 0, -35),
);
const lamp = stack(
  rod('M0,0V-90L-46,-150', '#6FC9B0', 8, { line: 4 }),
  cel(ellipse(0, -2, 44, 12), '#4FA890'),
  cel('M-74,-190L-14,-154L-40,-104L-106,-140z', '#6FC9B0'),
);

export default pictures('f23474', {
  bg: ownScreen(fill('M0,0H1000V1750H0z', '#C98A5A')),
  8: prop('dumpling', 66),
  gallery: ownScene('#E8A95C', lamplight(500, 430, 430)),
  // Until she says something, it only calls us over.
  shadow0: acting({ armsDo: ['hips', 'wave'], tilt: 8 }),
  ...Object.fromEntries(ACTS.map((act, i) => [`shadow${i + 1}`, act])),
  lamp,
  mum: rival('yanLi', { look: 1, pose: 'crossed', mood: 'calm' }),
  nuo: rival(
    'chengNuo',
    { look: -1, pose: 'hold', holds: [prop('bowl-with-spoon', 96, { y: -20 })] },
    { head: ['doubt', 'shock', 'happy', 'shy'] },
  ),
  table: stack(fill('M-520,-24H520V120H-520z', '#D98A5A'), line('M-520,-24H520', '#3D2436', 6)),
  ...Object.fromEntries(GIFTS.map((thing, i) => [`gift${i + 1}`, prop(thing, 62)])),

  /** The dictionary is shut. */
  home: ownScreen('#E8A95C', lamplight(500, 830, 470), at(hug, 500, 1190, { scale: 1.62 })),
  desk: stack(
    cel(path`M-520,0H520V300H-520z`, '#B8693F', { inside: fill('M-520,0H520V130H-520z', '#D98A5A') }),
    at(lamp, 300, 26, { scale: 1.1 }),
    at(dictionary, 14, 92, { scale: 1.3 }),
  ),
  strict: live('yanLi', {
    mood: 'angry',
    look: 1,
    armsDo: [{ to: [-96, 236] }, 'hips'],
    holds: [at(sandal, -6, -50, { turn: -14 }), undefined],
  }),
  pupil: live('chengNuo', { pose: 'hold', mood: 'shy', look: -1, holds: [prop('dumpling', 84, { y: -30 })] }),
  banner: poster(
    '#FFD98A',
    'plain',
    [
      stack(
        shadowOf(head({ ...LOOKS.yanLi, mood: 'calm' })),
        [-12, 36].map((x) => at(fill(HEART, '#FFE9B0'), x, 14, { scale: 0.56 })),
      ),
      212,
      94,
      { scale: 1.14 },
    ],
    [head({ ...LOOKS.yanLi, mood: 'angry' }), 88, 112, { scale: 0.9 }],
  ),
});
