/** A moon so small that its three neighbours all stand at different angles, and the Earth is up. */
import {
  at,
  bed,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  poster,
  prop,
  put,
  rival,
  roundRect,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

const SHE: PersonOptions = {
  sex: 'f',
  hair: 'long',
  outfit: 'robe',
  colour: '#F7C6DE',
  wears: ['flower'],
};
const HE: PersonOptions = { strong: true, hair: 'topknot', outfit: 'vest', colour: '#8A6A4A', wears: ['beard'] };
const RABBIT: PersonOptions = { animal: 'rabbit', age: 'child', outfit: 'vest', colour: '#FF9F5A' };

const stars = (height: number) =>
  fill(
    Array.from({ length: 90 }, (_, i) => ellipse((i * 137) % 1000, (i * 83) % height, 2 + (i % 3))).join(''),
    '#FFFFFF',
  );
/** Origin in its middle. */
const moon = (radius: number) =>
  stack(
    shine(radius * 1.55, '#FFF0B0', 0.45),
    cel(ellipse(0, 0, radius), '#F7E7A4', {
      inside: fill(
        [
          [-0.45, -0.2, 0.2],
          [0.3, -0.42, 0.13],
          [0.42, 0.28, 0.24],
          [-0.2, 0.44, 0.16],
          [0.02, 0.02, 0.1],
        ]
          .map(([x = 0, y = 0, r = 0]) => ellipse(x * radius, y * radius, r * radius, r * radius * 0.8))
          .join(''),
        '#DFCB80',
      ),
    }),
  );
/** It has been felled for nine hundred years, and looks like it. Origin at its foot. */
const tree = stack(
  cel('M-40,14C-22,-50 -26,-90 -30,-150H30C26,-90 22,-50 40,14z', '#9A6A44'),
  [
    [-78, -176, 62],
    [78, -176, 62],
    [0, -214, 84],
    [0, -160, 60],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r * 1.1, r * 0.8), '#4FA872')),
  fill(
    Array.from({ length: 26 }, (_, i) => ellipse(-120 + ((i * 61) % 240), -246 + ((i * 41) % 100), 6)).join(''),
    '#FFC94D',
  ),
  at(prop('adhesive-bandage', 50), -4, -84, { turn: 20 }),
  at(prop('adhesive-bandage', 46), 2, -44, { turn: -50 }),
  at(prop('adhesive-bandage', 40), -4, -8, { turn: 10 }),
);
const earth = (size: number) => stack(shine(size * 0.8, '#7CC7FF', 0.6), prop('globe-showing-asia-australia', size));
const axe = prop('axe', 150);

/** The night is one sheet of fourteen squares. */
const night = stack(
  cel(roundRect(-62, -58, 124, 116, 8), '#FFFDF4'),
  cel(path`M-62,-50Q-62,-58 -54,-58H54Q62,-58 62,-50V-22H-62z`, '#4A4590'),
  at(words('今夜', 26, { colour: '#FFFFFF' }), 0, -39),
  Array.from({ length: 14 }, (_, i) =>
    cel(roundRect(-54 + (i % 5) * 22, -14 + Math.floor(i / 5) * 22, 19, 19, 3), i < 3 ? '#FFC94D' : '#CFC9EE', {
      line: 3,
    }),
  ),
);
/** Washing that does not stir, and blossoms that fall straight down. */
const washing = stack(
  line('M-96,-54H96', INK, 5),
  at(prop('t-shirt', 76), -50, -18),
  at(prop('socks', 62), 46, -20),
  fill([-76, -22, 30, 74].map((x, i) => ellipse(x, 38 + (i % 2) * 20, 7)).join(''), '#FFC94D'),
);
const grown = stack(
  line('M-30,-26L16,-12M-30,12L16,24', '#5C3A24', 12),
  cel('M14,-30q34,-10 48,-40q12,38 -44,52z', '#6FD08A', { line: 4 }),
  cel('M14,10q40,-4 60,-30q6,42 -58,46z', '#6FD08A', { line: 4 }),
);
/** A hundredweight on a string, as light as a balloon. */
const hovering = stack(
  line('M0,30Q-14,60 4,92', INK, 5),
  cel('M-34,-34H34L48,34H-48z', '#6F7391'),
  cel(ellipse(0, -44, 15, 12), '#6F7391'),
  at(words('百斤', 28, { colour: '#FFFFFF' }), 0, 4),
);
const sign = stack(
  cel(path`M-8,0H8V90H-8z`, '#9A6A44'),
  cel('M-74,-34H58L80,-8L58,18H-74z', '#E9B878'),
  at(words('一圈300步', 24), -4, -8),
);

/** What it wrote down at night: once round the moon, and getting louder. */
const snore = (way: 1 | -1) => {
  const y = (x: number) => way * (92 * (1 - (x / 350) ** 2)) + 2;
  const xs = Array.from({ length: 41 }, (_, i) => -330 + i * 16.5);
  return stack(
    cel(
      path`M-350,-34C-300,${way * 92 - (way < 0 ? 36 : 24)} 300,${way * 92 - (way < 0 ? 36 : 24)} 350,-34V34C300,${way * 92 + (way < 0 ? 24 : 36)} -300,${way * 92 + (way < 0 ? 24 : 36)} -350,34z`,
      way > 0 ? '#FFFDF4' : '#CFC9EE',
    ),
    way > 0 &&
      line(
        xs.map((x, i) => path`${i ? 'L' : 'M'}${x},${y(x) * 0.8 + (i % 2 ? 1 : -1) * (5 + ((i * 7) % 20))}`).join(''),
        '#E8455E',
        6,
      ),
  );
};
const listener = (i: number) =>
  person({
    sex: i % 2 ? 'f' : 'm',
    hair: i % 2 ? 'bob' : 'short',
    outfit: 'pyjamas',
    colour: ['#7CC7E8', '#FF9F5A', '#9BD66B', '#F58FB4'][i % 4],
    wears: ['nightcap'],
    mood: i % 3 ? 'laugh' : 'happy',
    pose: i % 2 ? 'cheer' : 'up',
  });
const space = ownScreen(fill('M0,0h1000v1750h-1000z', gradient(['#1B1E4A', '#4A4590'])), stars(1300));
const below = stack(
  [-3, -2, -1, 0, 1, 2, 3].map((i) =>
    at(listener(i + 3), 500 + i * 112, 1308 + i * i * 7, { scale: 0.4, turn: i * 5 }),
  ),
  cel(ellipse(500, 1950, 1100, 660), '#4FA9E8', {
    inside: fill(ellipse(300, 1370, 190, 50) + ellipse(720, 1400, 150, 60) + ellipse(520, 1330, 70, 20), '#7CCB7A'),
  }),
);

const swings = (mood: PersonOptions['mood'], more: PersonOptions = {}): PersonOptions => ({
  mood,
  armsDo: ['hips', 'up'],
  holds: [undefined, axe],
  ...more,
});

export default pictures('f24221', {
  bg: ownScene(
    fill('M0,0h1000v780h-1000z', gradient(['#1B1E4A', '#4A4590'])),
    stars(780),
    put(earth(150), 760, 216),
    put(moon(170), 500, 638),
    put(tree, 500, 474),
  ),
  nan: rival(
    '吴刚',
    { ...HE, look: 1 },
    {
      whole: [
        swings('calm'),
        swings('happy', { armsDo: ['shrug', 'up'] }),
        { mood: 'doubt', pose: 'think', holds: [axe, undefined] },
        { mood: 'shy', pose: 'hold', holds: [undefined, axe] },
      ],
    },
  ),
  nv: rival(
    '嫦娥',
    { ...SHE, pose: 'hug', hugs: pillow(130), look: -1, shoes: '#FF86AE' },
    { head: ['angry', 'doubt', 'sad', 'happy', 'shy'] },
  ),
  panguan: rival('玉兔', RABBIT, {
    whole: [
      { mood: 'calm', pose: 'hold', holds: [prop('scroll', 90), prop('paintbrush', 80)] },
      { mood: 'scared', pose: 'ears' },
    ],
  }),
  clue1: night,
  clue2: washing,
  clue3: grown,
  clue4: hovering,
  clue6: sign,
  bed: at(bed({ width: 250, colour: '#9B78F0' }), 0, 0),
  pillow: pillow(120),
  space,
  ring: snore(-1),
  moon: moon(190),
  tree,
  snore: snore(1),
  below,
  she: rival('嫦娥', {
    ...SHE,
    mood: 'shy',
    look: -1,
    armsDo: [{ to: [-92, 214] }, { to: [-40, 196] }],
    holds: [at(prop('axe', 150, { flip: true }), -34, 0, { turn: 45 }), undefined],
  }),
  he: rival('吴刚', { ...HE, mood: 'shy', look: 1, armsDo: ['hips', { to: [112, 192] }] }),
  writer: rival('玉兔', {
    ...RABBIT,
    mood: 'smug',
    armsDo: ['up', 'hold'],
    holds: [prop('paintbrush', 90), undefined],
  }),
  head1: head(HE),
  head2: head(SHE),
  banner: poster(
    '#2E2F6E',
    'night',
    [moon(120), 151, 200],
    [at(tree, 0, 0), 151, 92, { scale: 0.4 }],
    [person({ ...HE, ...swings('happy') }), 98, 112, { scale: 0.3, turn: -34 }],
    [person({ ...SHE, mood: 'angry', pose: 'hug', hugs: pillow(130) }), 204, 112, { scale: 0.3, turn: 34 }],
  ),
});
