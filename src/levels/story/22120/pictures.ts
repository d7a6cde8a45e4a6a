/** A new flat on moving day, thirty-eight degrees, and somebody who is not angry at all. */
import {
  airConditioner,
  at,
  bin,
  C,
  card,
  carton,
  cel,
  durian,
  ellipse,
  fill,
  fridge,
  gift,
  head,
  LOOKS,
  line,
  picture,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  slipper,
  stack,
  tapeRoll,
  toilet,
  vapour,
  words,
} from '../../../../kit/index.ts';

const chicken = (cold: boolean) =>
  stack(prop('poultry-leg', 78), cold ? prop('snowflake', 36, { x: 30, y: -26, line: 3 }) : at(vapour(50, 2), 0, -36));
const cart = stack(
  cel(roundRect(-170, -250, 340, 500, 40), '#4A3A5C', { line: 7 }),
  fill(roundRect(-150, -224, 300, 448, 24), '#FFE9EF'),
  at(words('购物车 12件', 36, { colour: '#E0453A' }), 0, -178),
  [-110, -20, 70].map((y, i) =>
    stack(
      cel(roundRect(-130, y - 38, 260, 76, 12), '#FFFFFF', { line: 4 }),
      prop(['dress', 'handbag', 'lipstick'][i] ?? 'dress', 54, { x: -84, y }),
      at(words(['就看看', '再看看', '没在看'][i] ?? '', 26, { colour: '#3D2436' }), 40, y),
    ),
  ),
);
const pay = stack(cel(roundRect(-100, -34, 200, 68, 34), C.orange), at(words('付款', 36, { colour: '#FFFFFF' }), 0, 2));
const rubbish = stack(
  cel('M-40,34Q-52,-20 -16,-34L-20,-50H20L16,-34Q52,-20 40,34z', '#5A6380', {
    inside: line('M-20,-20Q-26,10 -16,26M18,-18Q26,8 18,26', '#434B66', 5),
  }),
  prop('fly', 24, { x: 44, y: -40, line: 2.5 }),
);
const bow = stack(
  line('M-10,6L-24,44M10,6L24,44', '#3D2436', 14),
  line('M-10,6L-24,44M10,6L24,44', '#FF6B8F', 7),
  cel('M0,0L-44,-24Q-56,0 -44,22zM0,0L44,-24Q56,0 44,22z', '#FF6B8F'),
  cel(ellipse(0, 0, 12), '#FF8FAB'),
);
const parcel = stack(gift({ width: 96 }));
const blocked = stack(
  toilet(),
  at(fill(ellipse(0, 0, 44, 16), '#8A6A3A'), 0, -112),
  prop('sweat-droplets', 40, { x: 60, y: -130 }),
);
export default pictures('f22120', {
  bg: scene(
    place('oneRoom.moving', {
      time: 'day',
      things: 'furniture',
      without: ['bath', 'fridge', 'cartonsRight', 'roll', 'stool', 'board', 'kitchen'],
    }),
    put(airConditioner(), 770, 120),
    put(
      picture(
        stack(
          at(head({ ...LOOKS.chengNuo, mood: 'happy' }), -26, 6, { scale: 0.42 }),
          at(head({ ...LOOKS.xuKe, mood: 'happy' }), 26, 6, { scale: 0.42 }),
        ),
        { width: 146, height: 134 },
      ),
      612,
      170,
    ),
  ),
  man: repaired(
    'chengNuo',
    { mood: 'scared' },
    {},
    {
      fruit: ['chest', false, durian(96)],
      tape: [
        'mouth',
        false,
        stack(cel(roundRect(-34, -12, 68, 24, 4), '#C9CFE0', { line: 4 }), line('M-26,-4H26M-26,5H26', '#9AA3BF', 3)),
      ],
    },
  ),
  girl: repaired('xuKe', { pose: 'crossed', look: -1 }, { head: ['angry', 'doubt', 'calm', 'happy'] }),
  smoke: at(vapour(90, 3), 0, 0),
  fridge: fridge({ width: 118, height: 226 }),
  fridgeOpen: fridge({ width: 118, height: 226, open: true }),
  toilet: blocked,
  clean: stack(toilet(), prop('sparkles', 44, { x: 50, y: -170 })),
  crate: carton({ width: 130, height: 86 }),
  bin: bin({ width: 96 }),
  mobile: stack(prop('mobile-phone', 60), prop('red-heart', 24, { x: 24, y: -26, line: 3 })),
  cart,
  pay,
  durian: durian(84),
  hot: chicken(false),
  cold: chicken(true),
  plunger: prop('plunger', 92),
  bow,
  slipper: slipper(86, C.pink),
  parcel,
  tape: tapeRoll(70),
  rubbish,
  flame: stack(fill(roundRect(0, -26, 476, 52, 26), '#F0553A'), fill(roundRect(14, -18, 448, 12, 6), '#FF9A7A')),
  banner: card.whole(
    '#F2995C',
    head({ ...LOOKS.xuKe, mood: 'angry', face: { mouth: 'smile' } as never }),
    { scale: 1.15, y: 112 },
    [at(vapour(80, 3), 0, 0), 60, 60, { turn: -20 }],
    [at(vapour(80, 3), 0, 0), 244, 60, { turn: 20 }],
  ),
});
