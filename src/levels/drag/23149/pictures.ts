/** The palace garden on an autumn evening: the higher the table, the longer the way of the soup. */
import {
  at,
  bush,
  C,
  card,
  cel,
  type Drawing,
  dyed,
  fill,
  fit,
  framed,
  gradient,
  light,
  line,
  nobody,
  pictures,
  portrait,
  prop,
  roundRect,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

const BIRDS: readonly (readonly [string, Drawing, string])[] = [
  ['鹤', dyed(prop('flamingo', 80), '#FFFFFF'), '#C8342F'],
  ['锦鸡', prop('rooster', 80), '#E07A2E'],
  ['孔雀', prop('peacock', 80), '#2E8B6E'],
  ['大雁', prop('goose', 80), '#3F6FA8'],
  ['白鹇', prop('turkey', 80), '#7E5AA8'],
  ['鹭鸶', prop('swan', 80), '#2FA9B8'],
  ['鸳鸯', prop('duck', 80), '#D0668C'],
  ['鹌鹑', prop('front-facing-baby-chick', 80), '#B98A2E'],
  ['小雀', prop('bird', 80), '#5F8F3F'],
  ['锅', prop('pot-of-food', 80), '#7A4632'],
];
const TABLES: readonly (readonly number[])[] = [
  [22, 15],
  [6, 18],
  [4, 8],
  [11, 12],
  [13, 25],
  [16, 19],
  [21, 14],
  [3, 7, 17],
  [10, 5, 20],
  [9, 23, 24],
];
const BEARDS = ['longBeard', 'goatee', 'moustache', 'beard', 'halfBeard'] as const;
const official = (id: number, table: number) => {
  const [, bird, colour] = BIRDS[table] ?? BIRDS[0] ?? ['', prop('bird', 80), C.red];
  const cold = table < 4;
  return portrait(
    {
      as: 'courtier',
      colour,
      age: id % 4 === 2 || table === 0 ? 'old' : 'adult',
      weight: table > 6 ? 0.9 : 0.1,
      skin: id % 5 === 3 ? 'tan' : 'light',
      wears: [
        'officialHat',
        ...(id % 3 ? [BEARDS[id % 5] ?? 'goatee'] : []),
        ...(id % 6 === 1 ? ['glasses' as const] : []),
      ],
      mood: cold
        ? (['scared', 'sad', 'doubt'] as const)[id % 3]
        : (['happy', 'laugh', 'love', 'smug'] as const)[id % 4],
    },
    stack(cel(roundRect(-34, -34, 68, 68, 7), '#FFF3D6', { line: 4.5 }), fit(bird, 56, 56)),
    { side: 50, x: 34, y: 45 },
  );
};
const table = (i: number) => {
  const y = (i - 4.5) * 140;
  const [name, bird, colour] = BIRDS[i] ?? ['', prop('bird', 80), C.red];
  return stack(
    cel(roundRect(-230, y + 44, 590, 30, 12), colour, { line: 4.5 }),
    line(Array.from({ length: 9 }, (_, k) => `M${k * 66 - 198},${y + 50}v18`).join(''), light(colour, 0.45), 7),
    line(`M-336,${y - 62}V${y + 70}`, '#7A4632', 9),
    cel(`M-334,${y - 58}H-224L-238,${y - 10}L-224,${y + 38}H-334z`, colour, { line: 4.5 }),
    at(fit(bird, 54, 54), -292, y - 20),
    at(words(name, 22, { colour: '#FFFFFF', line: 5 }), -290, y + 22),
    i < 4 && prop('snowflake', 34, { x: 322, y: y + 20 }),
    i > 6 && at(line('M0,0q-10,-12 0,-24t0,-24M20,0q-10,-12 0,-24t0,-24', '#FFFFFF', 6, { opacity: 0.9 }), 310, y + 36),
  );
};

/** Behind each table, chrysanthemums in a clipped hedge; snow on the first four. */
const hedge = (y: number, i: number) =>
  stack(
    Array.from({ length: 8 }, (_, k) =>
      at(bush({ width: 150, colour: k % 2 ? '#B5D6A6' : '#A6CB9C' }), k * 112 - 390, y),
    ),
    Array.from({ length: 9 }, (_, k) =>
      prop(i < 4 ? 'snowflake' : k % 2 ? 'blossom' : 'sunflower', 26, {
        x: k * 84 - 220,
        y: y - 16 - ((k * 7) % 3) * 9,
      }),
    ),
  );

export default pictures('f23149', {
  wall: framed(
    stack(
      fill('M-500,-750H500V750H-500z', gradient(['#C9D8E6', '#E9C9A0', '#F2A65A'])),
      Array.from({ length: 10 }, (_, i) => hedge((i - 4.5) * 140 + 46, i)),
      Array.from({ length: 10 }, (_, i) => table(i)),
    ),
    -500,
    -750,
    1000,
    1500,
  ),
  ...Object.fromEntries(TABLES.flatMap((ids, i) => ids.map((id) => [id, official(id, i)]))),
  nobody: nobody('#FFFFFF', '#8A7A6A'),
  banner: card.halves(
    ['#BFD3E6', [official(22, 0), 74, 104, { scale: 1.05 }]],
    ['#F2A65A', [official(9, 9), 228, 104, { scale: 1.05 }]],
    10,
    [steaming(prop('pot-of-food', 70)), 151, 130],
  ),
});
