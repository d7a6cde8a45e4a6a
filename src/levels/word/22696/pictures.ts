/** The parcel lockers of a Saturday morning: eleven doors, eleven prices, one mother. */
import {
  at,
  carton,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  type Mood,
  note,
  ownScene,
  type PersonOptions,
  pictures,
  poster,
  priceTag,
  prop,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const lockers = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#BFE3EE', '#F4EBD6'])),
  cel('M-20,600H1020V800H-20z', '#C9CDDA', { inside: line('M0,650H1000M300,650V780M700,650V780', '#AEB3C4', 6) }),
  cel(roundRect(60, 120, 880, 500, 12), '#FFB54A'),
  fill('M60,120h880v56h-880z', '#E88A2A'),
  at(words('柿子巷快递柜', 34, { colour: '#FFF6E3' }), 500, 150),
  Array.from({ length: 24 }, (_, i) =>
    cel(roundRect(80 + (i % 8) * 106, 190 + Math.floor(i / 8) * 140, 96, 128, 6), i % 5 === 2 ? '#FFE0A8' : '#FFF0D0', {
      inside: fill(ellipse(160 + (i % 8) * 106, 254 + Math.floor(i / 8) * 140, 5), '#B8763A'),
    }),
  ),
);
const dryer = stack(
  cel('M-10,8H22L30,60H0z', '#8E6BD6'),
  cel('M-54,-26L-30,-34V22L-54,14z', '#5B4A72'),
  cel('M-34,-38H24Q52,-34 52,-6Q52,22 24,26H-34z', '#B79CF0', { inside: fill(ellipse(22, -6, 13), '#8E6BD6') }),
);
const scratcher = stack(
  cel(roundRect(-36, -50, 72, 104, 10), '#D9A066', {
    inside: line('M-16,-34L-22,16M0,-36L-6,14M16,-34L10,16M-20,30H20', '#A8703C', 5),
  }),
  prop('cat-face', 46, { x: 34, y: 34 }),
);
/** What she takes out of the lockers; the scarf is her own. */
const THINGS = [
  prop('coat', 130),
  prop('candle', 108),
  dryer,
  prop('amphora', 112),
  prop('hot-beverage', 100),
  scratcher,
  prop('socks', 104),
  prop('spiral-calendar', 100),
  prop('bucket', 116),
  prop('umbrella', 120),
];
const MOODS: readonly Mood[] = ['doubt', 'shock', 'angry', 'smug', 'scared'];

export default pictures('f22696', {
  bg: lockers,
  mon: rival(
    'heManyi',
    { look: 1, wears: ['flower'] },
    {
      whole: [
        ...THINGS.map(
          (thing, i): PersonOptions => ({
            pose: 'give',
            mood: MOODS[i % MOODS.length] ?? 'doubt',
            holds: [undefined, at(thing, 34, 0)],
          }),
        ),
        { pose: 'cover', mood: 'shy', wears: ['flower', ['scarf', '#9B78F0']] },
      ],
    },
  ),
  girl: rival(
    'xuKe',
    { look: -1 },
    {
      whole: ['cover scared', 'wave wink', 'shrug calm', 'point smug', 'salute happy', 'cheeks shy'],
    },
  ),
  ...Object.fromEntries(THINGS.map((thing, i) => [`i${i + 1}`, thing])),
  pile: stack(
    at(carton({ width: 150, height: 96 }), -30, 60),
    at(carton({ width: 120, height: 80, colour: '#E8B87A' }), 96, 62),
    at(carton({ width: 112, height: 66, colour: '#E8B87A' }), -34, -30),
  ),
  receipt: note(['五块', '一条'], { width: 80, height: 104, turn: 10 }),
  head1: head(LOOKS.heManyi),
  head2: head(LOOKS.xuKe),
  banner: poster(
    '#FFB54A',
    'dots',
    [prop('coat', 150), 92, 98, { turn: -6 }],
    [head({ ...LOOKS.heManyi, mood: 'doubt' }), 226, 104],
    [priceTag('？', { width: 84, turn: 10 }), 138, 150],
  ),
});
