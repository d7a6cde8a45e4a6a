/** A scarecrow of straw whom the sparrows sit on, and what makes a head of department of it. */
import {
  at,
  box,
  C,
  card,
  cel,
  centred,
  clothes,
  type Drawing,
  fill,
  groundShadow,
  headwear,
  INK,
  line,
  live,
  onFeet,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  rigOf,
  roundRect,
  scene,
  shade,
  stack,
  WOOD,
  whistle,
  words,
} from '../../../../kit/index.ts';

const SIZE = 1.15;
const STRAW = '#EBCB86';
const build: PersonOptions = { pose: 'bar', skin: STRAW, hair: 'none', shadow: false };
/** As it is worn, by its middle. */
const worn = (thing: Drawing) => centred(at(thing, 0, 0, { scale: SIZE }));
const tuft = (x: number, y: number, turn: number) =>
  at(line('M0,0L-22,30M0,0L-8,36M0,0L8,36M0,0L22,30', '#D9A94E', 6), x, y, { turn });
const scarecrow = stack(
  groundShadow(200, 24),
  line('M0,0V-380', INK, 24),
  line('M0,0V-380', WOOD.rail, 14),
  at(
    stack(
      [tuft(-154, -250, 90), tuft(154, -250, -90), tuft(-38, -14, 0), tuft(38, -14, 0)],
      person({
        ...build,
        outfit: 'vest',
        colour: '#E8DCC0',
        legs: '#B58A4E',
        face: { eyes: 'open', brow: 0, lift: 0, mouth: 'flat' },
      }),
      line('M-40,-268l12,-12M-28,-268l-12,-12M30,-358l14,-10', '#8A5A3C', 4),
    ),
    0,
    0,
    { scale: SIZE },
  ),
);
const suit = stack(
  clothes({ ...build, outfit: 'suit', colour: '#6C7A9C' }, 'flat', 'top'),
  fill('M-14,-264L0,-208L14,-264z', '#F7F5FF'),
);
const tie = cel('M-9,-48H9L13,-32L16,30L0,48L-16,30L-13,-32z', C.red, {
  inside: line('M-20,-16L20,-30M-20,8L20,-6M-20,32L20,18', C.yellow, 6),
});
const boot = cel('M-18,-44H18V4Q44,8 46,34H-18z', C.yellow, {
  inside: fill('M-30,24H60V40H-30z', shade(C.yellow, 0.3)),
});
const badge = stack(cel(roundRect(-32, -21, 64, 42, 6), '#FFFFFF', { line: 4 }), words('主任', 24, { colour: C.red }));
const sparrow = onFeet(prop('bird', 60));

const glove = cel(
  'M-22,40V4Q-34,-4 -30,-14T-14,-8V-30Q-12,-42 -4,-32V-40Q4,-50 10,-38V-34Q20,-42 22,-28V6Q22,22 18,40z',
  '#FFFFFF',
  {
    inside: line('M-24,28H22M-3,-32V-12M11,-36V-12', '#C9C3D6', 4),
  },
);

export default pictures('f22276', {
  bg: scene(
    place('field.rice', {
      size: 'full',
      time: 'evening',
      without: ['scarecrow', 'cart', 'crop3', 'crop4', 'crop5', 'crop6'],
    }),
  ),
  scarecrow,
  grandpa: live('grandpa', { pose: 'hips', mood: 'smug', look: -1, wears: ['moustache', 'bambooHat'] }),
  bird1: rigOf(sparrow, { animation: 'bounce' }),
  bird2: rigOf(at(sparrow, 0, 0, { flip: true }), { animation: 'breathe' }),
  bird3: rigOf(onFeet(prop('bird', 46)), { animation: 'bounce' }),
  queue: stack(
    [0, 1, 2, 3].map((i) =>
      stack(at(onFeet(prop('bird', 58)), i * 58, 0), at(line('M-16,0L16,-7', '#D9A94E', 7), i * 58 - 30, -36)),
    ),
  ),
  1: worn(suit),
  2: tie,
  3: worn(headwear('strawHat')),
  4: worn(headwear('sunglasses')),
  5: prop('briefcase', 88),
  6: badge,
  7: prop('mans-shoe', 76),
  8: boot,
  9: glove,
  10: prop('teacup-without-handle', 58),
  11: whistle(52),
  12: prop('fountain-pen', 60),
  13: prop('abacus', 84),
  pile: box({ width: 170, colour: '#B5713F' }),
  pileOpen: box({ width: 170, colour: '#B5713F', open: true }),
  banner: card.halves(
    ['#FFD08A', [at(scarecrow, 0, 0), 92, 320, { scale: 0.78 }], [suit, 92, 320, { scale: 0.9 }], [tie, 92, 140]],
    ['#F08A5C', [sparrow, 206, 150, { scale: 1.1 }], [sparrow, 262, 150, { scale: 1.1 }]],
    -18,
  ),
});
