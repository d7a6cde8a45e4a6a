/** The palace garden on an autumn evening: the higher the table, the longer the way of the soup. */
import {
  at,
  bust,
  C,
  card,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  head,
  INK,
  ladle,
  light,
  line,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  portrait,
  prop,
  roastRack,
  roundRect,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

/** What its flag says of the bird on the chest, the bird, and the colour. */
const BIRDS: readonly (readonly [says: string, more: string, bird: Drawing, colour: string])[] = [
  ['腿最长', '站得稳', dyed(prop('flamingo', 80), '#FFFFFF'), '#C8342F'],
  ['天没亮', '就上朝', prop('rooster', 80), '#E07A2E'],
  ['见了人', '就开屏', prop('peacock', 80), '#2E8B6E'],
  ['出门排', '人字', prop('goose', 80), '#3F6FA8'],
  ['白尾巴', '拖着地', prop('silver-pheasant', 80), '#7E5AA8'],
  ['脖子', '会拐弯', prop('swan', 80), '#2FA9B8'],
  ['从来', '不单飞', prop('duck', 80), '#D0668C'],
  ['下的蛋', '带花', prop('front-facing-baby-chick', 80), '#B98A2E'],
  ['叽叽', '喳喳', prop('bird', 80), '#5F8F3F'],
  ['飞不了', '冒热气', prop('pot-of-food', 80), '#7A4632'],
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
      { age: 'old', colour: '#7A4632', wears: ['officialHat', 'glasses', 'goatee'], mood: 'calm' },
      stack(prop('bowl-with-spoon', 84), prop('ice-skate', 56, { y: -44 })),
    ],
  ],
  [
    [6, { weight: 1, strong: true, wears: ['officialHat', 'beard'], mood: 'angry' }, prop('telescope', 90)],
    [18, { skin: 'tan', wears: ['officialHat', 'moustache'], mood: 'doubt' }, prop('compass', 84), { pose: 'salute' }],
  ],
  [
    [4, { hair: 'topknot', wears: ['officialHat', 'halfBeard', 'glasses'], mood: 'doubt' }, ice(prop('fish', 78))],
    [8, { weight: 0.8, hair: 'receding', wears: ['officialHat', 'moustache'], mood: 'smug' }, prop('salt', 84)],
  ],
  [
    [11, { skin: 'brown', wears: ['officialHat', 'goatee'], mood: 'happy' }, prop('fork-and-knife-with-plate', 90)],
    [
      12,
      { wears: ['officialHat', 'beard'], hairColour: 'chestnut', mood: 'shy' },
      prop('bowl-with-spoon', 84),
      { pose: 'cover' },
    ],
  ],
  [
    [13, { wears: ['officialHat', 'glasses'], mood: 'wink' }, prop('bowl-with-spoon', 84), { pose: 'shrug' }],
    [25, { wears: ['officialHat'], mood: 'cry' }, prop('chopsticks', 84), { mood: 'cry' }],
  ],
  [
    [
      16,
      { hair: 'bald', wears: ['officialHat', 'longBeard'], mood: 'doubt' },
      prop('thermometer', 84),
      { mood: 'talk' },
    ],
    [19, { weight: 0.9, wears: ['officialHat'], mood: 'scared' }, prop('steaming-bowl', 84), { pose: 'hug' }],
  ],
  [
    [21, { skin: 'tan', wears: ['officialHat', 'goatee'], mood: 'happy' }, prop('steaming-bowl', 84)],
    [14, { hair: 'topknot', wears: ['officialHat', 'glasses', 'ink'], mood: 'calm' }, prop('scroll', 84)],
  ],
  [
    [
      3,
      { wears: ['officialHat', 'moustache'], hairColour: 'red', mood: 'love' },
      prop('steaming-bowl', 84),
      { mood: 'love', pose: 'cheeks' },
    ],
    [7, { weight: 1, hair: 'crew', wears: ['officialHat', 'beard'], mood: 'laugh' }, prop('pot-of-food', 84)],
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
      { hair: 'tuft', wears: ['officialHat', 'freckles'], mood: 'happy' },
      stack(prop('notebook', 80), prop('cooked-rice', 54, { x: 24, y: 22 })),
    ],
    [
      5,
      { strong: true, skin: 'tan', wears: ['officialHat', 'scar'], mood: 'smug' },
      prop('poultry-leg', 84),
      { armsDo: [undefined, 'wave'] },
    ],
    [20, { weight: 0.7, wears: ['officialHat'], mood: 'shy' }, bowls(2)],
  ],
  [
    [9, { weight: 1, hair: 'receding', wears: ['officialHat', 'moustache'], mood: 'laugh' }, bowls(3)],
    [
      23,
      { skin: 'brown', wears: ['officialHat', 'moustache'], mood: 'wink' },
      prop('steaming-bowl', 84),
      { pose: 'cheer' },
    ],
    [
      24,
      { strong: true, colour: '#C8342F', hair: 'curly', wears: ['officialHat', 'beard'], mood: 'happy' },
      ladle(90),
      { armsDo: [undefined, 'up'] },
    ],
  ],
];
/** Whose embroiderer had only heard the saying: something else of which it is true. */
const HEARSAY: Readonly<Record<number, Drawing>> = {
  15: prop('ladder', 80),
  18: prop('alarm-clock', 80),
  8: prop('folding-hand-fan', 80),
  12: prop('thong-sandal', 80),
  25: prop('bride-with-veil', 80),
  19: prop('saxophone', 80),
  14: prop('socks', 80),
  7: stack(
    cel('M0,-46C34,-46 40,42 0,42C-40,42 -34,-46 0,-46z', '#FFF6E3', { line: 5 }),
    prop('blossom', 44, { y: 8, line: 0 }),
  ),
  5: prop('megaphone', 80),
  23: prop('teapot', 80),
  24: prop('locomotive', 80),
};
const badge = (bird: Drawing) =>
  stack(cel(roundRect(-34, -34, 68, 68, 7), '#FFF3D6', { line: 4.5 }), fit(bird, 56, 56));
/** The first and the last have each other's robe on; what is on the chest is their own. */
const robed = (look: PersonOptions, table: number): PersonOptions => ({
  outfit: 'official',
  colour: BIRDS[table]?.[3],
  ...look,
});
const official = (table: number, id: number, look: PersonOptions) =>
  portrait(robed(look, table), badge(HEARSAY[id] ?? BIRDS[table]?.[2] ?? stack()), { side: 64, x: 31, y: 38 });
const seated = (table: number, look: PersonOptions, dish: Drawing, does: PersonOptions = {}) =>
  portrait(robed({ ...look, ...AIR[table], ...does }, table), dish, {
    side: 58,
    x: does.armsDo ? 36 : 30,
    y: does.armsDo ? -22 : 34,
    below: 60,
  });
/** Steps of the garden, from frost to the kitchen. */
const STEPS = [
  '#C4D9F2',
  '#CDDFF2',
  '#D6E4EE',
  '#DEE7E0',
  '#E6E6CB',
  '#ECDFB4',
  '#F1D49F',
  '#F4C68A',
  '#F6B776',
  '#F5A763',
];
const rowY = (i: number) => i * 136 - 667;
const lantern = stack(
  line('M0,-52V-30', INK, 5),
  cel(ellipse(0, 0, 34, 30), C.red, { inside: line('M-14,-30V30M14,-30V30', '#F7C64A', 4) }),
  line('M0,30V50', '#F7C64A', 8),
);
const beside = (i: number) => {
  if (i < 4) return stack(prop('evergreen-tree', 104), fill('M-22,-40Q0,-62 22,-40Q0,-30 -22,-40z', '#FFFFFF'));
  return i < 7 ? prop(i % 2 ? 'blossom' : 'potted-plant', 74) : lantern;
};
const SNOWED = cel(
  'M-66,-10Q-58,-26 -30,-22Q-6,-36 20,-24Q48,-26 64,-6Q62,22 48,34Q40,50 26,38Q10,52 -6,40Q-24,54 -36,38Q-56,46 -64,26z',
  '#FFFFFF',
  {
    line: 4.5,
    inside: line('M-50,24Q-30,34 -8,24T36,20', '#CFE2F5', 6),
  },
);
const step = (i: number) => {
  const y = rowY(i);
  const [says = '', more = '', , colour = C.red] = BIRDS[i] ?? [];
  return stack(
    cel(path`M-520,${y - 74}H520V${y + 90}H-520z`, STEPS[i] ?? '', { line: 5 }),
    i < 4 &&
      fill(
        path`M-520,${y - 72}H520V${y - 62}q-30,16 -60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0z`,
        '#FFFFFF',
      ),
    i !== 4 && i !== 9 && at(beside(i), 318, y + 2),
    line(path`M-344,${y - 58}V${y + 68}`, '#7A4632', 9),
    cel(path`M-342,${y - 54}H-226L-242,${y - 4}L-226,${y + 46}H-342z`, colour, { line: 4.5 }),
    at(words(says, 30, { colour: '#FFFFFF', line: 5, width: 92 }), -293, y - 24),
    at(words(more, 30, { colour: '#FFFFFF', line: 5, width: 92 }), -293, y + 14),
    // Up there half of the riddle is snowed in.
    i < 4 && at(SNOWED, -284, y - 50),
  );
};

const board = (colour: string, i: number) => {
  const soup = i < 4 ? ice(prop('steaming-bowl', 74)) : prop(i < 7 ? 'bowl-with-spoon' : 'steaming-bowl', 74);
  return stack(
    cel('M-262,-10H262L270,24q-27,16 -54,0t-54,0t-54,0t-54,0t-54,0t-54,0t-54,0t-54,0t-54,0t-54,0z', colour, {
      line: 4.5,
    }),
    cel(roundRect(-270, -16, 540, 18, 8), light(colour, 0.4), { line: 4.5 }),
    // Icicles on the first tables.
    i < 3 &&
      cel(
        [-200, -120, 10, 90, 190].map((x, k) => path`M${x - 9},24h18l-9,${22 + ((k * 13) % 16)}z`).join(''),
        '#DFF3FF',
        { line: 3 },
      ),
    [-212, 212].map((x) => at(fit(soup, 52, 52), x, -36)),
  );
};
const soup = stack(
  fill(ellipse(0, 0, 280, 52), '#E8673C'),
  [-190, -110, -20, 70, 160].map((x, i) =>
    prop(['carrot', 'leafy-green', 'shrimp', 'mushroom', 'hot-pepper'][i] ?? 'carrot', 62, { x, y: (i % 2) * 18 - 8 }),
  ),
);
const steam = (x: number, y: number) => line(path`M${x},${y}q-22,-24 0,-48t0,-48`, '#FFFFFF', 12, { opacity: 0.75 });
/** Half of the picture, and all of the warmth. */
const cauldron = stack(
  prop('fire', 150, { x: -130, y: 96 }),
  prop('fire', 170, { x: 20, y: 96 }),
  prop('fire', 150, { x: 170, y: 96 }),
  cel('M-300,-110Q-320,120 -150,120H150Q320,120 300,-110z', '#4A4560'),
  cel(ellipse(0, -110, 312, 74), '#5F5A78'),
  at(soup, 0, -110),
  steam(-150, -170),
  steam(0, -180),
  steam(150, -170),
);

export default pictures('f23149', {
  wall: framed(
    stack(
      fill('M-500,-780H500V780H-500z', '#F5A763'),
      Array.from({ length: 10 }, (_, i) => step(i)),
      fill('M-500,650H500V780H-500z', '#C96A4A'),
      line('M-500,650H500', INK, 6),
    ),
    -500,
    -775,
    1000,
    1550,
  ),
  pot: stack(
    cel('M-330,-20Q-340,120 -200,140H200Q340,120 330,-20z', '#4A4560'),
    cel(ellipse(0, -20, 336, 62), '#5F5A78'),
    at(soup, 0, -20, { scale: 1.06 }),
    steam(-200, -70),
    steam(200, -70),
  ),
  parrot: prop('parrot', 92),
  duck: roastRack({ width: 110 }),
  kitchen: ownScreen(
    '#BFD6F0',
    // The way up to the first table, where nobody eats.
    cel('M-40,700Q500,590 1040,700V1800H-40z', '#DCE8F2'),
    cel('M-40,880Q500,800 1040,880V1800H-40z', '#EBD9AE'),
    cel('M-40,1060Q500,1000 1040,1060V1800H-40z', '#F0A868'),
    [
      [500, 640, 0.3, 0],
      [330, 770, 0.38, 1],
      [660, 800, 0.42, 2],
    ].map(([x = 0, y = 0, size = 1, i = 0]) => {
      const [, look = {}] = OFFICIALS[i]?.[i ? 0 : 1] ?? [];
      return at(
        stack(
          at(bust({ ...robed({ ...look, ...AIR[0], colour: BIRDS[i]?.[3] }, i), shadow: false }, 60), -70, -60),
          at(
            bust(
              { ...robed({ ...(OFFICIALS[i]?.[1]?.[1] ?? {}), ...AIR[1], colour: BIRDS[i]?.[3] }, i), shadow: false },
              60,
            ),
            90,
            -60,
          ),
          cel('M-250,-30H250L262,70H-262z', light(BIRDS[i]?.[3] ?? C.red, 0.2)),
          at(board(BIRDS[i]?.[3] ?? C.red, i), 0, -40),
        ),
        x,
        y,
        { scale: size },
      );
    }),
    [
      [470, 700],
      [432, 760],
      [440, 850],
      [380, 930],
      [344, 1030],
      [270, 1110],
    ].map(([x = 0, y = 0], i) =>
      at(fill(ellipse(-11, 8, 8, 14) + ellipse(11, -10, 8, 14), '#8FB6E4'), x, y, {
        turn: 20 + (i % 2) * 14,
        scale: 0.8 + i * 0.14,
      }),
    ),
    [140, 860].map((x) => prop('evergreen-tree', 150, { x, y: 690 })),
  ),
  cauldron,
  tutor: guest('太师', {
    ...robed({ age: 'old', hairColour: 'white', wears: ['officialHat', 'longBeard'], skin: '#BFD0F5' }, 0),
    mood: 'shy',
    look: 1,
    armsDo: [undefined, { to: [112, 236] }],
    holds: [undefined, prop('bowl-with-spoon', 96, { y: -22 })],
  }),
  icicles: cel('M-13,80H13L0,138zM-126,-94h20l-10,42zM-98,-92h14l-7,26zM106,-94h20l-10,38z', '#DFF3FF', { line: 4 }),
  ladles: guest('闸官', {
    ...robed({ strong: true, hair: 'curly', wears: ['beard'] }, 9),
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-120, 250] }, 'hips'],
    holds: [ladle(150), undefined],
    shadow: false,
  }),
  eats: guest('典史', {
    ...robed({ weight: 1, hair: 'receding', wears: ['moustache'], skin: '#FFB08A' }, 9),
    mood: 'happy',
    look: -1,
    pose: 'hold',
    holds: [undefined, bowls(3)],
    shadow: false,
  }),
  ...Object.fromEntries(BIRDS.map(([, , , colour], i) => [`board${i + 1}`, board(colour, i)])),
  ...Object.fromEntries(
    OFFICIALS.flatMap((all, table) =>
      all.flatMap(([id, look, dish, does]) => [
        [id, official(table, id, look)],
        [`done${id}`, seated(table, look, dish, does)],
        // In a wrong place one has to see the bird above the edge of the table.
        [
          `sits${id}`,
          framed(at(official(table, id, { ...look, mood: 'love' }), 0, -11, { scale: 0.88 }), -63, -71, 126, 142),
        ],
      ]),
    ),
  ),
  /** The stools are drawn up, and the soup is out. */
  nobody: framed(
    stack(
      cel('M-38,-14Q-58,24 -38,66H38Q58,24 38,-14z', '#3F86A8', {
        line: 4.5,
        inside: fill(ellipse(-24, 22, 9, 16) + ellipse(0, 22, 9, 16) + ellipse(24, 22, 9, 16), '#F4F8FF'),
      }),
      cel(ellipse(0, -16, 44, 15), '#E0453A', { line: 4.5 }),
    ),
    -63,
    -71,
    126,
    142,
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
