/** The road along the sea on the first day of the holidays: a small car, and somebody in its mirror. */
import {
  at,
  awning,
  C,
  card,
  cel,
  centred,
  ellipse,
  headOf,
  LOOKS,
  line,
  note,
  type PersonOptions,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const lidUp = (open: boolean) =>
  open
    ? cel('M-70,20L-96,-70L-66,-86L-28,10z', '#FF86AE')
    : cel('M-70,20Q-64,-18 -10,-22L-6,12Q-30,10 -34,24z', '#FF86AE');
const wheel = (flat: boolean) =>
  stack(
    cel(flat ? 'M-40,-26Q0,-50 40,-26L48,24Q0,34 -48,24z' : ellipse(0, 0, 42), '#4A4262'),
    cel(ellipse(0, flat ? -6 : 0, 19), '#C9CEDF', { line: 4 }),
  );
const seat = (look: PersonOptions, x: number) => at(centred(headOf(look)), x, -66, { scale: 0.56 });
const car = (her: PersonOptions) =>
  stack(
    seat({ hair: 'curly', mood: 'laugh', wears: ['sunglasses'], look: 1 }, 64),
    seat({ sex: 'f', hair: 'tail', ...her }, -20),
    cel('M-170,56Q-182,-8 -120,-18L-70,-20Q-60,-34 -40,-34H96Q120,-34 130,-16Q186,-12 180,56z', '#FF86AE', {
      inside: line('M-60,-18V52M70,-20V52', '#D85C88', 5),
    }),
    line('M104,-34L130,-92', '#3D2436', 9),
    cel(ellipse(166, 12, 12, 15), '#FFF3B0', { line: 4 }),
  );
const jacket = cel('M-46,-46L-12,-54L0,-20L12,-54L46,-46L68,14L48,26L42,4V56H-42V4L-48,26L-68,14z', '#3F4A7D', {
  inside: line('M0,-20V54', '#2A3260', 5),
});
const dark = stack(prop('cloud-with-lightning-and-rain', 210));
const shopStand = stack(
  cel(roundRect(-66, -8, 132, 70, 6), '#C98A4E'),
  awning(150, C.red),
  at(words('鞋', 40, { colour: '#FFFFFF', line: 4 }), 0, 30),
);
const boots = wellingtons(92, '#FFD23F');
const papers = stack(
  [-54, 30].map((x, i) =>
    at(
      stack(
        cel(roundRect(-46, -64, 92, 128, 8), '#7A2A3E'),
        cel(ellipse(0, -14, 22), '#FFD66B', { line: 4 }),
        at(words('护照', 26, { colour: '#FFD66B' }), 0, 34),
      ),
      x,
      0,
      { turn: i * 14 - 8 },
    ),
  ),
  at(note(['准假'], { width: 120, height: 96, turn: 10 }), 110, 20),
);

export default pictures('f23722', {
  bg: scene(place('road.sea', { size: 'full', things: 'none' })),
  car: car({ mood: 'shock', look: -1 }),
  carGlad: car({ mood: 'laugh' }),
  lid: lidUp(false),
  lid2: lidUp(true),
  tyre: wheel(false),
  tyre2: wheel(true),
  ring: prop('ring-buoy', 66),
  hao: repaired(
    'boss',
    { side: 'right', pose: 'run', outfit: 'shirt', colour: '#FFFFFF', mood: 'scared' },
    {
      whole: [{}, { boots: '#FFD23F', mood: 'happy' }],
    },
  ),
  jacket,
  handbag: prop('handbag', 74),
  juice: prop('beverage-box', 80),
  cloud: prop('cloud', 140),
  dark,
  cactus: prop('cactus', 112),
  plane: prop('airplane', 124, { turn: 20 }),
  wings: stack(
    cel('M-10,0Q-110,-66 -130,10Q-80,10 -70,34Q-30,20 -10,30z', '#E9EEF8'),
    cel('M10,0Q60,-66 96,0Q60,4 50,26Q24,16 10,26z', '#E9EEF8'),
  ),
  stand: shopStand,
  boots,
  papers,
  banner: card.plain(
    card.ground('stripes', '#6FC3E8'),
    [
      stack(
        cel(roundRect(-136, -62, 272, 124, 22), '#3D3550'),
        cel(roundRect(-122, -48, 244, 96, 14), '#BFE8F7', { line: 4 }),
      ),
      151,
      92,
    ],
    [centred(headOf({ ...LOOKS.boss, mood: 'shock' })), 151, 106, { scale: 0.66 }],
    [line('M0,0h40M-14,22h40M0,44h40', '#FFFFFF', 7), 44, 70],
  ),
});
