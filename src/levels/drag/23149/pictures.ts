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
  head,
  ladle,
  light,
  line,
  nobody,
  type PersonOptions,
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
  ['白鹇', prop('silver-pheasant', 80), '#7E5AA8'],
  ['鹭鸶', prop('swan', 80), '#2FA9B8'],
  ['鸳鸯', prop('duck', 80), '#D0668C'],
  ['鹌鹑', prop('front-facing-baby-chick', 80), '#B98A2E'],
  ['小雀', prop('bird', 80), '#5F8F3F'],
  ['锅', prop('pot-of-food', 80), '#7A4632'],
];
/** What a table does to whoever sits there: the first are frozen, the last eat. */
const AIR: readonly PersonOptions[] = [
  { skin: '#C3D2F5', mood: 'sick', pose: 'crossed' },
  { skin: '#CFDAF5', mood: 'scared', pose: 'crossed' },
  { skin: '#DCE2F2', mood: 'sad' },
  { mood: 'doubt' },
  { mood: 'doubt' },
  { mood: 'calm' },
  { mood: 'happy' },
  { mood: 'love' },
  { mood: 'laugh' },
  { skin: '#FFB08A', mood: 'laugh' },
];
const ice = (thing: Drawing) =>
  stack(
    thing,
    fill(roundRect(-46, -46, 92, 92, 14), '#BFE6FA', { opacity: 0.6 }),
    line(roundRect(-46, -46, 92, 92, 14)),
    line('M-30,-10L-10,-32M-30,14L8,-30', '#FFFFFF', 7),
  );
const bowls = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      prop(i < count - 1 ? 'bowl-with-spoon' : 'steaming-bowl', 74, { y: -i * 30 }),
    ),
  );

/** By table: who sits there, what he looks like, and what is before him once he does. */
const OFFICIALS: readonly (readonly (readonly [
  id: number,
  look: PersonOptions,
  dish: Drawing,
  does?: PersonOptions,
])[])[] = [
  [
    [
      22,
      { age: 'old', hairColour: 'white', weight: 0.6, wears: ['officialHat', 'longBeard'], mood: 'smug' },
      ice(prop('steaming-bowl', 70)),
    ],
    [
      15,
      { age: 'old', wears: ['officialHat', 'glasses', 'goatee'], mood: 'calm' },
      stack(prop('bowl-with-spoon', 84), prop('ice-skate', 56, { y: -44 })),
    ],
  ],
  [
    [6, { weight: 1, strong: true, wears: ['officialHat', 'beard'], mood: 'angry' }, prop('telescope', 90)],
    [18, { skin: 'tan', wears: ['officialHat', 'moustache'], mood: 'doubt' }, prop('compass', 84), { pose: 'salute' }],
  ],
  [
    [4, { hair: 'topknot', wears: ['halfBeard', 'eyepatch'], mood: 'doubt' }, ice(prop('fish', 78))],
    [8, { weight: 0.8, hair: 'receding', wears: ['moustache'], mood: 'smug' }, prop('salt', 84)],
  ],
  [
    [11, { skin: 'brown', wears: ['bambooHat'], mood: 'happy' }, prop('fork-and-knife-with-plate', 90)],
    [
      12,
      { wears: ['officialHat', 'beard'], hairColour: 'chestnut', mood: 'shy' },
      prop('bowl-with-spoon', 84),
      { pose: 'cover' },
    ],
  ],
  [
    [13, { wears: ['officialHat', 'glasses'], mood: 'wink' }, prop('bowl-with-spoon', 84), { pose: 'shrug' }],
    [25, { hair: 'fringe', mood: 'cry' }, prop('chopsticks', 84), { mood: 'cry' }],
  ],
  [
    [16, { hair: 'bald', wears: ['longBeard'], mood: 'doubt' }, prop('thermometer', 84), { mood: 'talk' }],
    [19, { weight: 0.9, wears: ['officialHat'], mood: 'scared' }, prop('steaming-bowl', 84), { pose: 'hug' }],
  ],
  [
    [21, { skin: 'tan', wears: ['officialHat', 'goatee'], mood: 'happy' }, prop('steaming-bowl', 84)],
    [14, { hair: 'topknot', wears: ['glasses', 'ink'], mood: 'calm' }, prop('scroll', 84)],
  ],
  [
    [
      3,
      { wears: ['officialHat', 'moustache'], hairColour: 'red', mood: 'love' },
      prop('steaming-bowl', 84),
      { mood: 'love', pose: 'cheeks' },
    ],
    [7, { weight: 1, hair: 'crew', wears: ['beard'], mood: 'laugh' }, prop('pot-of-food', 84)],
    [
      17,
      { age: 'old', wears: ['officialHat', 'longBeard', 'glasses'], mood: 'angry' },
      prop('dumpling', 80),
      { pose: 'eat' },
    ],
  ],
  [
    [
      10,
      { hair: 'tuft', wears: ['freckles'], mood: 'happy' },
      stack(prop('notebook', 80), prop('cooked-rice', 54, { x: 24, y: 22 })),
    ],
    [
      5,
      { strong: true, skin: 'tan', wears: [['headband', '#E0453A'], 'scar'], mood: 'smug' },
      prop('poultry-leg', 84),
      { armsDo: [undefined, 'wave'] },
    ],
    [20, { weight: 0.7, wears: ['officialHat'], mood: 'shy' }, bowls(2)],
  ],
  [
    [9, { weight: 1, hair: 'receding', wears: ['moustache'], mood: 'laugh' }, bowls(3)],
    [23, { skin: 'brown', hair: 'tail', mood: 'wink' }, prop('steaming-bowl', 84), { pose: 'cheer' }],
    [24, { strong: true, hair: 'curly', wears: ['beard'], mood: 'happy' }, ladle(90), { armsDo: [undefined, 'up'] }],
  ],
];
const badge = (bird: Drawing) =>
  stack(cel(roundRect(-34, -34, 68, 68, 7), '#FFF3D6', { line: 4.5 }), fit(bird, 56, 56));
const robed = (look: PersonOptions, table: number): PersonOptions => ({
  outfit: 'official',
  colour: BIRDS[table]?.[2],
  ...look,
});
const official = (table: number, look: PersonOptions) =>
  portrait(robed(look, table), badge(BIRDS[table]?.[1] ?? stack()), { side: 54, x: 30, y: 42 });
const seated = (table: number, look: PersonOptions, dish: Drawing, does: PersonOptions = {}) =>
  portrait(robed({ ...look, ...AIR[table], ...does }, table), dish, {
    side: 58,
    x: does.armsDo ? 36 : 30,
    y: does.armsDo ? -22 : 34,
    below: 60,
  });
const table = (i: number) => {
  const y = (i - 4.5) * 140;
  const [name, bird, colour] = BIRDS[i] ?? ['', prop('bird', 80), C.red];
  return stack(
    line(`M-336,${y - 62}V${y + 70}`, '#7A4632', 9),
    cel(`M-334,${y - 58}H-224L-238,${y - 10}L-224,${y + 38}H-334z`, colour, { line: 4.5 }),
    at(fit(bird, 54, 54), -292, y - 20),
    at(words(name, 22, { colour: '#FFFFFF', line: 5 }), -290, y + 22),
    i < 4 && prop('snowflake', 34, { x: 322, y: y + 20 }),
    i > 6 && at(line('M0,0q-10,-12 0,-24t0,-24M20,0q-10,-12 0,-24t0,-24', '#FFFFFF', 6, { opacity: 0.9 }), 310, y + 36),
  );
};

const board = (colour: string, i: number) => {
  const soup = i < 4 ? ice(prop('steaming-bowl', 74)) : prop(i < 7 ? 'bowl-with-spoon' : 'steaming-bowl', 74);
  return stack(
    cel(roundRect(-295, -11, 590, 22, 9), colour, { line: 4.5 }),
    line(Array.from({ length: 9 }, (_, k) => `M${k * 66 - 264},-5v10`).join(''), light(colour, 0.45), 7),
    [-232, 232].map((x) => at(fit(soup, 50, 50), x, -34)),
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
  ...Object.fromEntries(BIRDS.map(([, , colour], i) => [`board${i + 1}`, board(colour, i)])),
  ...Object.fromEntries(
    OFFICIALS.flatMap((all, table) =>
      all.flatMap(([id, look, dish, does]) => [
        [id, official(table, look)],
        [`done${id}`, seated(table, look, dish, does)],
      ]),
    ),
  ),
  nobody: nobody('#FFFFFF', '#8A7A6A'),
  guest: portrait(
    robed({ age: 'old', wears: ['officialHat', 'longBeard'], mood: 'happy' }, 0),
    prop('bowl-with-spoon', 80),
    {
      side: 72,
      x: -26,
      y: 34,
      below: 60,
    },
  ),
  banner: card.halves(
    ['#BFD3E6', [head({ age: 'old', mood: 'scared', wears: ['officialHat', 'longBeard'] }), 66, 96, { scale: 0.9 }]],
    ['#F2A65A', [head({ mood: 'laugh', wears: ['officialHat', 'moustache'] }), 236, 90, { scale: 0.9 }]],
    10,
    [
      [steaming(prop('pot-of-food', 96)), 212, 156],
      [prop('snowflake', 52), 34, 156],
    ],
  ),
});
