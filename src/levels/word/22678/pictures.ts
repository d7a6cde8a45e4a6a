/** The only door of a hut in the snow, and a wolf who comes in thin. */
import {
  at,
  C,
  cel,
  clipTo,
  clothes,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  ladle,
  line,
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
  roundRect,
  squareTable,
  stack,
  steaming,
} from '../../../../kit/index.ts';

const WOLF: PersonOptions = { animal: 'wolf', outfit: 'vest', colour: '#B9C3DA', legs: '#6B7698' };
const APRON = '#E8605A';
const logs = (width: number, height: number) =>
  stack(
    fill(path`M0,0H${width}V${height}H0z`, '#C48A52'),
    Array.from({ length: Math.ceil(height / 74) }, (_, i) =>
      stack(
        fill(path`M0,${i * 74 + 52}H${width}v22H0z`, '#A8703E'),
        line(path`M0,${i * 74 + 74}H${width}`, '#7E4F2C', 5),
        line(path`M${90 + (i % 3) * 160},${i * 74 + 30}h60M${560 + (i % 2) * 170},${i * 74 + 22}h70`, '#A8703E', 5),
      ),
    ),
  );
/** What lies outside, in a frame of these measures. */
const snowy = (x: number, y: number, width: number, height: number) =>
  cel(path`M${x},${y}h${width}v${height}h${-width}z`, '#BFE0F5', {
    inside: stack(
      [0.2, 0.56, 0.9].map((k, i) =>
        fill(
          path`M${x + width * k - 54},${y + height * 0.64}l54,${-130 - (i % 2) * 40}l54,${130 + (i % 2) * 40}z`,
          i % 2 ? '#6FA08E' : '#86B5A0',
        ),
      ),
      fill(path`M${x},${y + height * 0.6}q${width / 2},-40 ${width},0V${y + height}H${x}z`, '#FFFFFF'),
      fill(
        Array.from({ length: 14 }, (_, i) => ellipse(x + ((i * 61) % width), y + ((i * 97) % height), 5)).join(''),
        '#FFFFFF',
      ),
    ),
  });
/** Door posts, straight or bent round somebody. */
const frame = (left: number, right: number, top: number, foot: number, bent = 0) => {
  const [wide, middle] = [right - left, top + (foot - top) * 0.62];
  const posts = path`M${left},${foot}Q${left - bent * 2},${middle} ${left},${top}h${wide}Q${right + bent * 2},${middle} ${right},${foot}`;
  return stack(rod(posts, '#8A5230', 30, { line: 5 }), line(posts, '#A8693E', 10));
};
const window = (x: number, y: number, width: number, height: number) =>
  stack(
    snowy(x, y, width, height),
    line(path`M${x + width / 2},${y}v${height}M${x},${y}h${width}v${height}h${-width}z`, '#8A5230', 15),
    cel(roundRect(x - 20, y + height, width + 40, 18, 5), '#D9A066'),
  );
const belly = (size: number, apron = false): Drawing =>
  apron
    ? stack(
        cel(ellipse(0, 30, size, size * 0.86), APRON, {
          inside: stack(
            fill(ellipse(0, 70, size * 0.5, size * 0.3), '#FFB0A0'),
            line(path`M${-size},-6Q0,-40 ${size},-6`, '#FFFFFF', 9),
          ),
        }),
      )
    : cel(ellipse(0, 20, size, size * 0.86), '#E4EAF6', { inside: fill(ellipse(0, size * 0.5, 5), '#8E9BB8') });
const fed = (size: number): PersonOptions => ({ pose: 'hug', hugs: belly(size) });
const offers = (mood: PersonOptions['mood'], thing: Drawing): PersonOptions => ({
  pose: 'give',
  mood: mood ?? 'happy',
  holds: [undefined, thing],
});
const bowls = stack(prop('bowl-with-spoon', 84, { y: -14 }), prop('bowl-with-spoon', 84, { y: -50 }));

export default pictures('f22678', {
  bg: ownScene(
    logs(1000, 640),
    fill('M0,630H1000V780H0z', '#9A6A48'),
    line('M0,630H1000M0,690H1000', '#7E4F2C', 6),
    snowy(560, 190, 250, 444),
    frame(560, 810, 184, 640),
    window(210, 190, 170, 140),
  ),
  girl: rival(
    'grandma',
    { look: 1 },
    {
      whole: [
        offers('happy', bowls),
        offers('happy', stack([-34, 6, 44].map((x, i) => prop('dumpling', 64, { x, y: i === 1 ? -44 : -14 })))),
        offers('laugh', prop('bone', 110, { y: -20 })),
        offers('happy', prop('ear-of-corn', 112, { y: -26 })),
        offers('smug', prop('poultry-leg', 112, { y: -22 })),
        offers('happy', prop('steaming-bowl', 118, { y: -22 })),
        offers('calm', prop('flatbread', 112, { y: -16 })),
        offers('happy', prop('chopsticks', 112, { y: -20 })),
        offers('love', at(clothes({ outfit: 'apron', colour: APRON }, 'hanger', 'top'), 16, -80, { scale: 0.9 })),
      ],
    },
  ),
  mon: rival(
    '大灰狼',
    { ...WOLF, look: -1 },
    {
      whole: [
        { weight: 0, mood: 'smug', pose: 'stand' },
        { weight: 0, pose: 'up', mood: 'angry' },
        { weight: 0.3, pose: 'cheeks', mood: 'laugh' },
        { weight: 0.6, pose: 'ears', mood: 'calm' },
        { weight: 1, pose: 'cheer', mood: 'talk' },
        { weight: 1, ...fed(62), mood: 'shock' },
        { weight: 1, ...fed(76), mood: 'sick' },
        { weight: 1, ...fed(92), mood: 'scared' },
        { weight: 1, ...fed(108), mood: 'shock' },
      ],
    },
  ),
  table: stack(squareTable({ width: 190, height: 100 })),
  bowl: prop('bowl-with-spoon', 60),
  spoon: prop('spoon', 110),
  head1: head(LOOKS.grandma),
  head2: prop('wolf', 84),
  banner: poster(
    '#8FB8D9',
    'night',
    [
      at(person({ ...WOLF, weight: 1, mood: 'shy', pose: 'hug', hugs: belly(116, true) }), 0, 0, { scale: 0.52 }),
      112,
      232,
    ],
    [prop('steaming-bowl', 104), 238, 126],
  ),

  /** He does not fit through the door any more. */
  stays: ownScreen(
    logs(1000, 1130),
    fill('M0,1120H1000V1750H0z', '#9A6A48'),
    line('M0,1120H1000M0,1200H1000M0,1300H1000', '#7E4F2C', 6),
    window(160, 560, 210, 190),
    at(
      person({ sex: 'f', age: 'child', hair: 'twin', outfit: 'raincoat', colour: C.red, wears: [['rainHood', C.red]] }),
      310,
      738,
      { scale: 0.2 },
    ),
    at(person({ ...LOOKS.grandma, side: 'right', wears: ['glasses', ['scarf', C.red]], pose: 'run' }), 214, 744, {
      scale: 0.24,
    }),
    clipTo(snowy(370, 540, 520, 640), 'M462,1150Q282,922 462,550H800Q980,922 800,1150z'),
    frame(462, 800, 550, 1150, 90),
  ),
  cook: guest('大灰狼', {
    ...WOLF,
    weight: 1,
    look: -1,
    mood: 'happy',
    pose: 'hug',
    hugs: belly(150, true),
    armsDo: [undefined, 'wave'],
    holds: [undefined, at(ladle(150), 0, -40)],
  }),
  hunter: guest('猎人', {
    outfit: 'checked',
    colour: '#5F8A5A',
    wears: ['furHat', ['bib', '#FFFFFF'], 'moustache'],
    pose: 'sit',
    mood: 'happy',
    look: 1,
    holds: [undefined, prop('poultry-leg', 90)],
    armsDo: ['sit', 'up'],
  }),
  board: stack(
    squareTable({ width: 400, height: 130 }),
    at(steaming(prop('pot-of-food', 170)), 70, -190),
    prop('bowl-with-spoon', 84, { x: -110, y: -160 }),
  ),
});
