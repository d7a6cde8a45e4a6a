/** A playground at rush hour, with a policeman of four who smells every driver's breath. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  shade,
  stack,
  words,
} from '../../../../kit/index.ts';

/** No two of them are dressed alike: their places in the drawing decide. */
const COATS = [C.yellow, '#8FD06A', '#7CC7E8', '#F7B8CE', C.orange, '#B79AE8', '#FF8F7A'];
const HAIR = ['tuft', 'crew', 'tuft', 'spiky', 'short'] as const;
const kid = (look: PersonOptions, x = 0, y = 0, scale = 0.56): Drawing => {
  const seed = Math.abs(Math.round(x * 3 + y));
  const own = { colour: COATS[seed % COATS.length], hair: HAIR[seed % HAIR.length] };
  return at(person({ age: 'baby', shadow: false, ...own, ...look }), x, y, { scale });
};
const wheel = (x: number, y: number, r: number) =>
  stack(cel(ellipse(x, y, r), '#5A4A6E', { line: 4 }), fill(ellipse(x, y, r * 0.45), '#FFF6E3'));
const toyCar = (colour: string) =>
  stack(
    cel('M-74,-12C-74,-30 -50,-32 -38,-32H34C60,-32 76,-22 76,0V22H-76z', colour, {
      inside: fill('M-80,4H80V14H-80z', '#FFFFFF', { opacity: 0.5 }),
    }),
    wheel(-44, 24, 18),
    wheel(44, 24, 18),
    cel(ellipse(68, -6, 8), C.yellow, { line: 3.5 }),
  );
const pram = (colour: string) =>
  stack(
    line('M34,-16L62,-50h14', '#3D2436', 9),
    cel('M-44,-14H44C44,26 20,34 0,34C-24,34 -44,20 -44,-14z', colour),
    cel('M-44,-14C-48,-54 -16,-66 4,-62V-14z', shade(colour, 0.2)),
    wheel(-22, 46, 12),
    wheel(24, 46, 12),
  );
const bar = stack(
  line('M-70,70V-54H70V70', '#3D2436', 16),
  line('M-70,70V-54H70V70', '#FFCB3D', 8),
  cel(roundRect(-52, -74, 104, 34, 6), '#FFFFFF', { line: 4 }),
  at(words('限高1米', 23, { colour: '#E0453A' }), 0, -57),
);
const playground = stack(
  cel(
    'M-300,-70C-180,-110 180,-110 320,-70C420,-20 420,90 300,120C120,160 -200,150 -320,110C-420,60 -400,-30 -300,-70z',
    '#F28A6A',
    {
      line: 5,
    },
  ),
  line('M-250,30H250', '#FFFFFF', 9, { dash: '34 26' }),
);

export default pictures('f18972', {
  bg: scene(place('park', { time: 'evening', without: ['bench'] }), put(playground, 500, 560)),
  officer: guest('小交警', {
    age: 'child',
    outfit: 'police',
    wears: ['police'],
    hair: 'crew',
    mood: 'angry',
    pose: 'scold',
    look: -1,
  }),
  tow: stack(
    line('M44,66Q150,250 236,236', '#3D2436', 12),
    line('M44,66Q150,250 236,236', C.yellow, 6),
    prop('police-car-light', 62, { x: -6, y: -214 }),
  ),
  banner: poster(
    '#F2A25C',
    'rays',
    [head({ age: 'child', hair: 'tuft', mood: 'scared', look: 1 }), 108, 100, { scale: 1.24 }],
    // The proof is round his mouth.
    [fill('M74,138Q84,118 108,124Q132,118 142,138Q130,132 108,134Q86,132 74,138z', '#FFFFFF'), 0, 0],
    [prop('baby-bottle', 120), 232, 126, { turn: -20 }],
    [prop('police-car-light', 74), 246, 36],
  ),
  1: stack(
    kid({ pose: 'hold', mood: 'happy', holds: [undefined, prop('baby-bottle', 62)] }, -6, 46),
    line('M-36,34L30,20L22,-30h22', '#3D2436', 14),
    line('M-36,34L30,20L22,-30h22', '#4FA3E0', 7),
    wheel(-44, 44, 17),
    wheel(34, 38, 25),
  ),
  2: stack(prop('fluent:playground-slide', 190), kid({ back: true, outfit: 'kid', pose: 'up' }, 46, 56, 0.46)),
  3: stack(
    line('M-90,120L-50,-90H90L120,120M-50,-90L-20,120M90,-90L60,120', '#3D2436', 15),
    line('M-90,120L-50,-90H90L120,120M-50,-90L-20,120M90,-90L60,120', '#4FCBC0', 7),
    line('M10,-90L-96,-30M30,-90L-78,-10', '#3D2436', 5),
    at(kid({ sex: 'f', hair: 'twin', outfit: 'dress', mood: 'laugh', pose: 'sit' }), -104, -2, { turn: -62 }),
    line('M-20,20q-30,-4 -44,18M0,44q-30,-4 -44,18', '#FFFFFF', 5),
  ),
  4: stack(
    cel('M-24,44L0,0L24,44z', C.yellow),
    at(cel(roundRect(-130, -9, 260, 18, 8), '#4FA3E0'), 0, 0, { turn: -14 }),
    kid({ mood: 'happy' }, -74, 24, 0.44),
    kid({ mood: 'laugh', hair: 'tuft' }, -112, 30, 0.44),
    kid({ mood: 'dizzy' }, -92, -36, 0.42),
    kid({ mood: 'cry', pose: 'up' }, 104, -28, 0.42),
  ),
  5: stack(
    cel(ellipse(0, 26, 108, 44), '#C98A4E'),
    fill(ellipse(0, 24, 92, 32), '#FFDD9A'),
    prop('tractor', 84, { x: -32, y: -2 }),
    prop('tractor', 70, { x: 44, y: 20, flip: true }),
  ),
  6: stack(
    prop('horse', 116),
    kid({ sex: 'f', hair: 'bun', pose: 'phone', mood: 'talk' }, 10, 20, 0.48),
    line('M-62,50Q0,84 66,50', '#3D2436', 15),
    line('M-62,50Q0,84 66,50', '#E0AA6C', 7),
  ),
  7: stack(
    kid({ age: 'child', pose: 'run', mood: 'laugh', outfit: 'kid' }, 0, 64, 0.52),
    line('M22,62q20,-12 26,4t30,2M22,62q14,10 34,12', '#3D2436', 8),
    line('M22,62q20,-12 26,4t30,2M22,62q14,10 34,12', '#FFFFFF', 4),
  ),
  8: stack(
    bar,
    kid({ pose: 'up', mood: 'happy' }, 0, 72, 0.52),
    line('M18,8L20,-96', '#3D2436', 3),
    prop('balloon', 66, { x: 20, y: -116 }),
  ),
  9: stack(
    at(pram('#FF8FB0'), -40, -4),
    at(pram('#7FB8E0'), 48, 14, { flip: true }),
    kid({ mood: 'talk' }, -58, 26, 0.3),
    kid({ mood: 'laugh' }, 66, 44, 0.3),
  ),
  10: stack(
    line('M66,80V-40', '#3D2436', 12),
    line('M66,80V-40', '#B9AFC6', 6),
    prop('tomato', 54, { x: 66, y: -62 }),
    prop('kick-scooter', 92, { x: -26, y: 30 }),
    kid({ mood: 'smug', pose: 'hold' }, -30, 58, 0.5),
  ),
  11: stack(prop('dog-face', 76, { x: -6, y: -50 }), toyCar('#4FA3E0'), line('M30,-40l16,-22', '#3D2436', 8)),
  12: stack(
    at(kid({ mood: 'sleep', holds: [prop('baby-bottle', 56), undefined], pose: 'hold' }), -8, 20, { turn: 8 }),
    toyCar(C.red),
    cel('M-62,-30V-112H46L64,-30H52L38,-98H-48V-30z', '#FFCB3D'),
  ),
});
