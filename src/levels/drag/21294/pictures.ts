/** A small airport in the fog: birds that have bought tickets, and a captain who has never been up. */
import {
  at,
  C,
  card,
  cel,
  ellipse,
  fill,
  guest,
  INK,
  line,
  path,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const ticket = (colour: string) =>
  at(
    cel('M-26,-14H26V-5a5,5 0 0 0 0,10V14H-26V5a5,5 0 0 0 0,-10z', colour, {
      line: 3.5,
      inside: line('M8,-16V16', '#FFFFFF', 3, { dash: '4 5' }),
    }),
    26,
    38,
    { turn: -10 },
  );
const FLOCK = [
  'goose',
  'swan',
  'flamingo',
  'bird',
  'duck',
  'dove',
  'owl',
  'bat',
  'peacock',
  'parrot',
  'black-bird',
  'snail',
];
const flock = Object.fromEntries(
  FLOCK.map((name, i) => [`B${28 + i}`, stack(prop(name, 92), ticket(i < 6 ? C.red : C.blue))]),
);
const windows = Array.from({ length: 12 }, (_, i) => {
  const [x, y] = [(i < 6 ? -1 : 1) * (42 + (i % 3) * 78), i % 6 < 3 ? -62 : 34];
  return stack(
    cel(roundRect(x - 34, y - 40, 68, 80, 26), i < 6 ? '#F8C0C4' : '#B9DDF8'),
    line(path`M${x - 26},${y - 18}H${x + 26}`, i < 6 ? C.red : C.blue, 9),
  );
});
const body = stack(
  cel('M250,-120L330,-232H372L350,-80z', C.blue),
  cel('M-372,20Q-366,-110 -190,-126H300Q372,-110 372,-20Q366,96 250,112H-240Q-360,104 -372,20z', '#FFFFFF', {
    inside: stack(fill('M-380,78H380V130H-380z', '#D5DDF2'), line('M-380,-12H380', C.orange, 11)),
  }),
  cel('M-366,-28Q-352,-66 -316,-86L-340,-20z', '#7CCBFF', { line: 4 }),
  windows,
  cel('M-90,88H150L40,168H-40z', '#C9D5EE'),
  [-210, 190].map((x) => [
    line(path`M${x},108V140`, INK, 12),
    cel(ellipse(x, 152, 21), '#4F4A6E'),
    fill(ellipse(x, 152, 8), '#D9D3E6'),
  ]),
);
const leaf = (colour: string) =>
  cel(roundRect(-40, -78, 80, 158, 20), colour, {
    inside: stack(fill(roundRect(-20, -56, 40, 44, 12), '#DDF3FF'), fill(ellipse(24, 14, 6), '#FFFFFF')),
  });
const hole = cel(roundRect(-40, -78, 80, 158, 20), '#FFE9A8', { shade: '#E3B86A', shift: [0, 16] });

export default pictures('f21294', {
  bg: scene(
    place('road.fields', {
      size: 'full',
      time: 'dawn',
      things: 'none',
      without: ['car', 'tree', 'sign'],
    }),
  ),
  body,
  ...flock,
  door1: leaf(C.red),
  door2: leaf(C.blue),
  door1in: hole,
  door2in: hole,
  geese: stack(
    [-250, -90, 90, 250].map((x, i) => [
      line(path`M${x},20V80`, INK, 5),
      prop('goose', 92, { x, y: -10 - (i % 2) * 16 }),
    ]),
  ),
  pilot: guest('企鹅机长', { animal: 'penguin', as: 'pilot', mood: 'scared', pose: 'salute' }),
  banner: card.plain(
    card.ground('plain', '#C9D9EE'),
    [fill('M0,0H302V50H0z', '#8E93B5'), 0, 136],
    [prop('goose', 92), 66, 88],
    [prop('goose', 92), 156, 92],
    [prop('goose', 92), 246, 88],
    [prop('luggage', 50), 108, 138],
    [prop('luggage', 50), 200, 140],
  ),
});
