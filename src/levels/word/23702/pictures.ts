/** A footbridge like a string between two kitchen windows, at six in the evening. */
import {
  at,
  atWindow,
  barrel,
  cel,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  light,
  line,
  type Mood,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  phone,
  pictures,
  poster,
  prop,
  put,
  rival,
  roundRect,
  shade,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

const SCARF = '#E8455E';
const MINT = '#7CC9B5';
const PINK = '#F2A0B5';
const handset = (colour: string) => phone(stack(), { height: 84, colour });

/** The mothers have aprons on, and one hand for the telephone. */
const MUM: PersonOptions = { ...LOOKS.yanLi, outfit: 'apron', colour: '#35BDB2', hairColour: 'brown' };
const OTHER: PersonOptions = { ...LOOKS.heManyi, hair: 'bun', outfit: 'apron', colour: '#E8455E' };
const calls = (mood: Mood, held?: Drawing): PersonOptions => ({
  mood,
  armsDo: [held ? { to: [-56, 196] } : 'hold', { to: [80, 276] }],
  holds: [held, handset('#35BDB2')],
});
const answers = (mood: Mood, held?: Drawing): PersonOptions => ({
  mood,
  armsDo: [{ to: [-80, 276] }, held ? { to: [56, 196] } : 'hold'],
  holds: [handset('#9B78F0'), held],
});
const both = (mood: Mood, more: PersonOptions = {}): PersonOptions => ({
  mood,
  armsDo: [{ to: [-94, 292] }, { to: [94, 292] }],
  holds: [handset('#35BDB2'), handset('#9B78F0')],
  ...more,
});

const LEFT = path`M166,318H366V584H166z`;
const RIGHT = path`M634,318H834V584H634z`;
const sky = fill('M0,0h1000v1750h-1000z', gradient(['#4A3F8F', '#FF9E7A']));
const towers = (foot: number) =>
  stack(
    fill(
      Array.from({ length: 9 }, (_, i) => path`M${i * 60 + 250},${foot}v${-120 - ((i * 61) % 150)}h50v400h-50z`).join(
        '',
      ),
      '#4A3A72',
    ),
    fill(
      Array.from({ length: 26 }, (_, i) =>
        roundRect(262 + ((i * 60) % 480), foot - 90 + ((i * 37) % 150), 10, 14, 2),
      ).join(''),
      '#FFE38A',
    ),
  );
/** What one sees through a kitchen window: light, tiles, a lamp, ladles on their rail. */
const kitchen = (hole: readonly [x: number, y: number, width: number, height: number], tile: string) => {
  const [x, y, w, h] = hole;
  return stack(
    fill(path`M${x - 10},${y - 10}h${w + 20}v${h + 20}h${-w - 20}z`, '#FFE9B0'),
    line([1, 2, 3, 4].map((i) => path`M${x},${y + i * 56}h${w}`).join(''), tile, 5),
    line(path`M${x + w / 2},${y - 10}v26`, INK, 6),
    cel(path`M${x + w / 2 - 36},${y + 40}l18,-28h36l18,28z`, '#FF9F5A', { line: 4 }),
  );
};
/** The front of a house between two lines, with its window open. */
const front = (x: number, width: number, height: number, colour: string) =>
  cel(path`M${x},-20h${width}V${height}h${-width}z`, colour, {
    inside: line(
      Array.from(
        { length: Math.ceil(height / 44) },
        (_, i) =>
          path`M${x + ((i * 97) % (width - 90)) + 10},${i * 44 + 20}h60M${x + ((i * 163) % (width - 90)) + 10},${i * 44 + 42}h34`,
      ).join(''),
      shade(colour, 0.12),
      6,
    ),
  });
const frame = (hole: string, [x, y, w, h]: readonly [number, number, number, number], colour: string) =>
  stack(
    line(hole, INK, 26),
    line(hole, '#FFF6E3', 15),
    [-1, 1].map((way) => {
      const edge = way < 0 ? x : x + w;
      return cel(
        path`M${edge},${y}h${-way * 34}Q${edge - way * 30},${y + h * 0.4} ${edge},${y + h * 0.62}z`,
        light(colour, 0.35),
        {
          line: 4,
        },
      );
    }),
    cel(roundRect(x - 22, y + h - 4, w + 44, 22, 6), '#FFF6E3'),
  );
const rail = (x: number, width: number, top: number, depth: number) =>
  stack(
    line(
      Array.from({ length: Math.round(width / 46) }, (_, i) => path`M${x + 24 + i * 46},${top}v${depth}`).join(''),
      INK,
      15,
    ),
    line(
      Array.from({ length: Math.round(width / 46) }, (_, i) => path`M${x + 24 + i * 46},${top}v${depth}`).join(''),
      '#C9D0E8',
      6,
    ),
    cel(roundRect(x - 6, top - 12, width + 12, 24, 6), '#E4E9F7'),
    cel(path`M${x - 6},${top + depth}h${width + 12}v30h${-width - 12}z`, '#7F86AD'),
  );

const street = stack(
  cutOut(front(-20, 406, 800, MINT), LEFT),
  cutOut(front(614, 406, 800, PINK), RIGHT),
  frame(LEFT, [166, 318, 200, 266], MINT),
  frame(RIGHT, [634, 318, 200, 266], PINK),
  rail(386, 228, 540, 80),
  line('M386,196Q500,236 614,196', INK, 5),
  at(prop('socks', 62), 448, 242),
  at(prop('t-shirt', 74), 546, 248),
);

const potato = prop('roasted-sweet-potato', 60);
const oven = stack(
  barrel({ width: 116, colour: '#8A7A86' }),
  [-34, 34, 0].map((x, i) => at(potato, x, i === 2 ? -182 : -166)),
  line('M-20,-222q-12,-16 0,-32t0,-32M22,-222q-12,-16 0,-32t0,-32', '#FFFFFF', 7, { opacity: 0.7 }),
);

/** What both have, what only 严丽 has, and what only 何曼仪 has, question by question; in the third they hold it. */
const KITCHENS = [
  ['fish', 'dumpling', 'poultry-leg'],
  ['red-paper-lantern', 'cat', 'tulip'],
  undefined,
  ['grapes', 'red-apple', 'watermelon'],
  ['egg', 'tomato', 'leafy-green'],
  ['dog', 'duck', 'rabbit'],
  ['candy', 'shortcake', 'soft-ice-cream'],
  ['thong-sandal', 'chopsticks', 'teapot'],
] as const;
const onSill = (first: string, second: string) =>
  stack(at(onFeet(prop(first, 84)), -46, 0), at(onFeet(prop(second, 84)), 46, 0));

/** Mouth to ear, as they lie there for the night. */
const calling = (who: string, colour: string, way = 1) =>
  phone(
    stack(
      fill(path`M-90,-160H90V160H-90z`, '#3E3566'),
      cel(ellipse(0, -50 * way, 48), light(colour, 0.45), { line: 4 }),
      at(words(who, 42), 0, -50 * way),
    ),
    { height: 250, colour },
  );
const tuckedIn = stack(
  at(calling('妈', '#35BDB2'), -68, -136, { turn: 7 }),
  at(calling('阿姨', '#9B78F0', -1), 68, -136, { turn: 173 }),
  cel('M-150,-96Q0,-130 150,-96L156,-4Q0,10 -156,-4z', SCARF, {
    inside: line('M-110,-130V10M-66,-130V10M66,-130V10M110,-130V10', '#FFD0D8', 9),
  }),
  cel('M-22,-60L-50,70H-4L10,-50z', SCARF, { inside: line('M-60,40H10M-60,20H10', '#FFD0D8', 7) }),
  cel('M-6,-60L16,92H62L26,-50z', SCARF, { inside: line('M0,60H70M0,40H70', '#FFD0D8', 7) }),
  cel(ellipse(2, -58, 30, 25), light(SCARF, 0.15)),
);

const HOLES = [
  [136, 500, 186, 270],
  [678, 500, 186, 270],
] as const;
const holePath = ([x, y, w, h]: readonly [number, number, number, number]) => path`M${x},${y}h${w}v${h}h${-w}z`;
const evening = ownScreen(
  sky,
  fill(Array.from({ length: 30 }, (_, i) => ellipse((i * 137) % 1000, 420 + ((i * 83) % 260), 3)).join(''), '#FFFFFF'),
  put(stack(shine(150, '#FFF0B0', 0.6), cel(ellipse(0, 0, 46), '#FFE99A')), 500, 560),
  at(towers(960), 0, 0),
  kitchen(HOLES[0], '#F2D48A'),
  kitchen(HOLES[1], '#F2C79A'),
);
const evening2 = stack(
  cutOut(front(-20, 360, 1400, MINT), holePath(HOLES[0])),
  cutOut(front(660, 360, 1400, PINK), holePath(HOLES[1])),
  frame(holePath(HOLES[0]), HOLES[0], MINT),
  frame(holePath(HOLES[1]), HOLES[1], PINK),
  cel('M-20,1270H1020V1420H-20z', '#6F6A98'),
  at(shine(300, '#FFC46B', 0.7), 500, 1210),
  rail(340, 320, 930, 90),
  // Those below hear both ends as well.
  put(at(atWindow(LOOKS.landlady, { curtain: '#FFD75E', sill: [] }), 0, 0, { scale: 0.72 }), 214, 1090),
  put(at(atWindow(LOOKS.grandpa, { curtain: '#7CC7E8', sill: [] }), 0, 0, { scale: 0.72 }), 786, 1090),
  [186, 272].map((x, i) => at(onFeet(prop(i ? 'fish' : 'dumpling', 74)), x, 768)),
  [728, 814].map((x, i) => at(onFeet(prop(i ? 'poultry-leg' : 'fish', 74)), x, 768)),
  cel(roundRect(396, 1262, 296, 44, 6), '#A9A4CC'),
);

export default pictures('f23702', {
  bg: ownScene(
    sky,
    towers(600),
    kitchen([166, 318, 200, 266], '#F2D48A'),
    kitchen([634, 318, 200, 266], '#F2C79A'),
    fill('M380,740H620V800H380z', '#6F6A98'),
  ),
  street,
  nan: rival(
    'chengNuo',
    { wears: [['scarf', SCARF]] },
    {
      whole: [both('scared'), both('happy', { look: -1 }), both('doubt', { look: 1 }), both('wink', { tilt: 8 })],
    },
  ),
  nv1: rival(
    'yanLi',
    { ...MUM, look: 1 },
    { whole: [calls('smug'), calls('doubt'), calls('happy'), calls('smug', prop('spoon', 110))] },
  ),
  nv2: rival(
    'heManyi',
    { ...OTHER, look: -1 },
    { whole: [answers('smug'), answers('doubt'), answers('happy'), answers('smug', prop('broom', 130))] },
  ),
  ...Object.fromEntries(
    KITCHENS.flatMap((things, i) =>
      things
        ? [
            [`left${i + 1}`, onSill(things[1], things[0])],
            [`right${i + 1}`, onSill(things[0], things[2])],
          ]
        : [],
    ),
  ),
  seller: guest('卖红薯的', {
    age: 'old',
    outfit: 'coat',
    colour: '#5B7FD0',
    wears: ['beanie'],
    mood: 'happy',
    look: -1,
  }),
  oven,
  potato,
  bird: onFeet(prop('bird', 72)),
  shouji: prop('mobile-phone', 90),
  evening,
  evening2,
  tuckedIn,
  mum: rival('严丽', { ...MUM, look: 1, ...calls('laugh') }),
  other: rival('何曼仪', { ...OTHER, look: -1, ...answers('laugh') }),
  boy: rival('程诺', {
    ...LOOKS.chengNuo,
    pose: 'sit',
    mood: 'love',
    look: -1,
    armsDo: ['hold', 'hold'],
    holds: [undefined, prop('roasted-sweet-potato', 96)],
  }),
  friend: rival('卖红薯的', {
    age: 'old',
    outfit: 'coat',
    colour: '#5B7FD0',
    wears: ['beanie'],
    pose: 'sit',
    mood: 'happy',
    look: 1,
    armsDo: ['hold', 'hold'],
    holds: [prop('roasted-sweet-potato', 96), undefined],
  }),
  head1: head(MUM),
  head2: head(LOOKS.chengNuo),
  banner: poster('#5A4A9A', 'night', [tuckedIn, 151, 186, { scale: 0.62 }]),
});
