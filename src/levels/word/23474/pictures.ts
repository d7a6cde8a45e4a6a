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
  'package',
  'mirror',
];

/** As shadows; for the dumplings there is only what rolls them. */
const SIGNS = GIFTS.map((thing) => (thing === 'dumpling' ? rollingPin(124) : prop(thing, 112, { line: 0 })));

const SHADE = '#8A5A6E';
const shadowOf = (drawing: Drawing) => silhouette(drawing, SHADE);
/** On the wall she holds out what she wants; it is a shadow that one can tell from others. */
const offering = (thing: Drawing) =>
  stack(
    shadowOf(stack(person({ ...LOOKS.yanLi, shadow: false }), line('M30,-180L160,-250', SHADE, 26))),
    at(thing, 160, -300),
  );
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
  shadow0: stack(
    offering(at(fill(SOLE, SHADE), 0, 0, { turn: 24 })),
    at(line('M-25,6Q-16,-22 0,-32Q16,-22 25,6', '#FFE9B0', 8), 160, -300, { turn: 24 }),
  ),
  ...Object.fromEntries(
    SIGNS.map((thing, i) => [`shadow${i + 1}`, offering(stack(shadowOf(thing), dyed(thing, '#9A6A7C')))]),
  ),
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
