/** The parcel lockers of a Saturday morning: eleven doors, eleven prices, one mother. */
import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  note,
  ownScene,
  pictures,
  poster,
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
const THINGS = [
  'coat',
  'candle',
  'wind-face',
  'amphora',
  'hot-beverage',
  'card-file-box',
  'socks',
  'spiral-calendar',
  'bathtub',
  'umbrella',
  'scarf',
];

export default pictures('f22696', {
  bg: lockers,
  mon: rival('heManyi', { mood: 'doubt', pose: 'hips', look: 1, wears: ['flower'] }),
  girl: rival('xuKe', { mood: 'scared', pose: 'hold', look: -1, holds: [undefined, prop('package', 90)] }),
  ...Object.fromEntries(
    THINGS.map((thing, i) => [
      `i${i + 1}`,
      stack(cel(roundRect(-76, -70, 152, 150, 10), '#FFFFFF'), prop(thing, 108, { y: 4 })),
    ]),
  ),
  receipt: note(['五块', '一条'], { width: 80, height: 104, turn: 10 }),
  head1: head(LOOKS.heManyi),
  head2: head(LOOKS.xuKe),
  banner: poster(
    '#FFB54A',
    'dots',
    [head({ ...LOOKS.heManyi, mood: 'doubt' }), 64, 98, { scale: 0.92 }],
    [head({ ...LOOKS.xuKe, mood: 'scared' }), 238, 98, { scale: 0.92 }],
    [note(['小票'], { width: 74, height: 100, turn: -6 }), 151, 92],
  ),
});
