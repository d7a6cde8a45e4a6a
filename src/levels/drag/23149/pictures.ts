/** The palace garden on an autumn evening: the higher the table, the longer the way of the soup. */
import {
  at,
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
/**
 * Freezes a picture. The thing is drawn first and the 92 by 92 block goes over it at 0.6 opacity,
 * so it shows through the blue; in the other order it would lie on the ice instead of in it. The
 * iced dishes are 70 to 78 in size, and one larger than 92 would stick out of the block. OFFICIALS
 * calls this while the module loads, so it has to stay declared above that table.
 */
const ice = (thing: Drawing) =>
  stack(
    thing,
    fill(roundRect(-46, -46, 92, 92, 14), '#BFE6FA', { opacity: 0.6 }),
    line(roundRect(-46, -46, 92, 92, 14)),
    line('M-30,-10L-10,-32M-30,14L8,-30', '#FFFFFF', 7),
  );
/**
 * Piles bowls upwards, each 30 above the one before, as y counts downwards here: bowls(3) sets
 * them at 0, -30 and -60. Only the last index steams, and it is the top bowl, drawn over the
 * others. A count of 1 gives a single steaming bowl, 0 an empty pile.
 */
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
/**
 * The patch is 68 wide and the bird is fitted into 56, which leaves a margin of 6 on each side.
 */
const badge = (bird: Drawing) =>
  stack(cel(roundRect(-34, -34, 68, 68, 7), '#FFF3D6', { line: 4.5 }), fit(bird, 56, 56));
/** The first and the last have each other's robe on; what is on the chest is their own. */
const robed = (look: PersonOptions, table: number): PersonOptions => ({
  outfit: 'official',
  colour: BIRDS[table]?.[3],
  ...look,
});
/**
 * An official with his own badge, as he waits or sits in a wrong place. The badge is looked up by
 * id in HEARSAY first and by table in BIRDS after that: 15 of the first table shows a ladder, his
 * neighbour 22 the white flamingo. The table is the one he belongs to, taken from his position in
 * OFFICIALS, so a wrong seat never changes his bird. The empty stack is only there for an index
 * outside BIRDS.
 */
const official = (table: number, id: number, look: PersonOptions) =>
  portrait(robed(look, table), badge(HEARSAY[id] ?? BIRDS[table]?.[2] ?? stack()), { side: 64, x: 31, y: 38 });
/**
 * An official at his right table, with the dish in place of the badge. Later spreads win: his
 * look, then the air of the table, then what he does himself. So 18 loses his tan to the pale skin
 * of the second table, and his salute replaces its crossed arms; 25 cries although his table only
 * doubts. With armsDo, which 5 and 24 have, the dish moves from y 34 up to -22 and a little
 * outwards.
 */
const seated = (table: number, look: PersonOptions, dish: Drawing, does: PersonOptions = {}) =>
  portrait(robed({ ...look, ...AIR[table], ...does }, table), dish, {
    side: 58,
    x: does.armsDo ? 36 : 30,
    y: does.armsDo ? -22 : 34,
    below: 60,
  });
/** Half of what the kitchen takes below the tables. */
const KITCHEN = 110;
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
/** The tables stand higher than the middle: below them is the kitchen. */
const rowY = (i: number) => i * 136 - 667 - KITCHEN;
/**
 * Lies over the flag at y - 50 and reaches about 36 up and 54 down from there, so it hides the
 * first line of words at y - 24 and leaves the second at y + 14 to be read.
 */
const SNOWED = cel(
  'M-66,-10Q-58,-26 -30,-22Q-6,-36 20,-24Q48,-26 64,-6Q62,22 48,34Q40,50 26,38Q10,52 -6,40Q-24,54 -36,38Q-56,46 -64,26z',
  '#FFFFFF',
  {
    line: 4.5,
    inside: line('M-50,24Q-30,34 -8,24T36,20', '#CFE2F5', 6),
  },
);
/**
 * One terrace of the garden with its flag. Each band is 164 high while the rows are 136 apart, so
 * the next one covers the lowest 28 of the one before; the steps must therefore be drawn from top
 * to bottom. The tenth ends at 537, just under the edge of the kitchen floor at 530. Rows 0 to 3
 * get the snow, the tree and the covered flag.
 */
const step = (i: number) => {
  // Runs from -777 for the first row to 447 for the tenth, and all that belongs to the step hangs
  // on it.
  const y = rowY(i);
  // The bird in third position is skipped: a flag shows words and colour, never the animal that
  // the words are about.
  const [says = '', more = '', , colour = C.red] = BIRDS[i] ?? [];
  return stack(
    cel(path`M-520,${y - 74}H520V${y + 90}H-520z`, STEPS[i] ?? '', { line: 3 }),
    i < 4 &&
      fill(
        path`M-520,${y - 72}H520V${y - 62}q-30,16 -60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0t-60,0z`,
        '#FFFFFF',
      ),
    i < 4 && at(prop('evergreen-tree', 104), 318, y + 2),
    line(path`M-344,${y - 58}V${y + 68}`, '#7A4632', 9),
    cel(path`M-342,${y - 54}H-226L-242,${y - 4}L-226,${y + 46}H-342z`, colour, { line: 4.5 }),
    at(words(says, 30, { colour: '#FFFFFF', line: 5, width: 92 }), -293, y - 24),
    at(words(more, 30, { colour: '#FFFFFF', line: 5, width: 92 }), -293, y + 14),
    // Up there half of the riddle is snowed in.
    i < 4 && at(SNOWED, -284, y - 50),
  );
};

/**
 * The front of a table, drawn around its top edge at y 0, with the cloth hanging below in ten
 * waves of 54, which make up the full 540. It is a picture of its own so that the scene can put it
 * before the guests. The kitchen reuses board 0 at a scale of 0.36, so a change to the first table
 * shows there too.
 */
const board = (colour: string, i: number) => {
  // Icicles end with the third table, the frozen bowl with the fourth. The remainder only varies
  // the length: 22, 35, 32, 29 and 26 for the five of them.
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
    i < 4 && at(fit(ice(prop('steaming-bowl', 74)), 52, 52), -212, -36),
  );
};
/**
 * Shared by the soup in the pot, the broth in the kitchen and the strip of it in the brim. The
 * last two meet, so a different colour in one of them would show a seam.
 */
const BROTH = '#F9CF6B';
/**
 * The odd ones float at y 10 and the even ones at -8, so they don't stand in a line. The pot
 * enlarges this by 1.06, which makes the broth about 297 by 55, still inside its rim of 336 by 62.
 */
const soup = stack(
  fill(ellipse(0, 0, 280, 52), BROTH),
  [-190, -110, -20, 70, 160].map((x, i) =>
    prop(['carrot', 'leafy-green', 'shrimp', 'mushroom', 'hot-pepper'][i] ?? 'carrot', 62, { x, y: (i % 2) * 18 - 8 }),
  ),
);
/**
 * Rises 96 from the given point, bending left for the first half and right for the second, because
 * the t command mirrors the curve before it.
 */
const steam = (x: number, y: number) => line(path`M${x},${y}q-22,-24 0,-48t0,-48`, '#FFFFFF', 12, { opacity: 0.75 });
/**
 * The keys are the names by which the scene asks for pictures, so renaming one means changing
 * both. Each official gets three: his id, done with his dish, and sits for a wrong place; an id
 * used twice in OFFICIALS would silently keep only the later pictures. Boards count from 1, the
 * tables in the arrays from 0. The kitchen has the back of the cauldron and the brim its front,
 * both around 570,1040: the broth spans 308 to 832 in each, so moving one alone breaks the
 * cauldron apart.
 */
export default pictures('f23149', {
  wall: framed(
    stack(
      fill('M-500,-900H500V900H-500z', '#F5A763'),
      Array.from({ length: 10 }, (_, i) => step(i)),
      // The light of the fire.
      cel('M-520,530H520V900H-520z', '#A8503C', { line: 6 }),
      fill(ellipse(0, 720, 330, 210), '#D9744A'),
      fill(ellipse(0, 720, 230, 160), '#F2A65A'),
    ),
    -500,
    -775 - KITCHEN,
    1000,
    1550 + 2 * KITCHEN,
  ),
  /** He carries up what comes out of the pot, if he does not eat it. */
  waiter: guest('传菜的', {
    weight: 1,
    hair: 'topknot',
    outfit: 'apron',
    mood: 'laugh',
    shadow: false,
    armsDo: [{ to: [-124, 262] }, { to: [112, 200] }],
    holds: [ladle(130), prop('steaming-bowl', 96, { y: -22 })],
  }),
  pot: stack(
    cel('M-330,-20Q-340,120 -200,140H200Q340,120 330,-20z', '#4A4560'),
    cel(ellipse(0, -20, 336, 62), '#5F5A78'),
    at(soup, 0, -20, { scale: 1.06 }),
    steam(-200, -70),
    steam(200, -70),
  ),
  parrot: prop('parrot', 92),
  duck: roastRack({ width: 110 }),
  /** Who sat at the first table, and what he has come down for. */
  kitchen: ownScreen(
    '#BFD6F0',
    cel('M-40,660Q500,560 1040,660V1800H-40z', '#DCE8F2'),
    cel('M-40,1000Q500,930 1040,1000V1800H-40z', '#F0B878'),
    at(stack(cel('M-250,-30H250L262,70H-262z', '#E0605A'), at(board('#C8342F', 0), 0, -40)), 250, 640, { scale: 0.36 }),
    [
      [330, 690],
      [400, 740],
      [450, 810],
      [530, 880],
    ].map(([x = 0, y = 0], i) =>
      at(fill(ellipse(-11, 8, 8, 14) + ellipse(11, -10, 8, 14), '#8FB6E4'), x, y, {
        turn: 130 + (i % 2) * 14,
        scale: 0.9 + i * 0.24,
      }),
    ),
    [-130, 0, 130].map((x, i) => prop('fire', i === 1 ? 190 : 160, { x: 570 + x, y: 1290 })),
    cel(ellipse(570, 1040, 296, 74), '#5F5A78'),
    fill(ellipse(570, 1040, 262, 54), BROTH),
  ),
  brim: stack(
    fill('M308,1040Q308,1094 570,1094T832,1040Q700,1016 570,1022T308,1040z', BROTH),
    line('M396,1046q40,20 80,10M664,1058q50,6 84,-14M470,1076q90,12 190,2', '#FFF0C0', 8),
    prop('leafy-green', 66, { x: 372, y: 1046 }),
    prop('shrimp', 66, { x: 742, y: 1046 }),
    prop('carrot', 62, { x: 664, y: 1076 }),
    cel('M274,1050Q270,1300 410,1300H730Q870,1300 866,1050Q840,1114 570,1114T274,1050z', '#4A4560', {
      inside: line('M322,1150Q330,1230 400,1260', '#6E6890', 14),
    }),
    fill('M274,1036C274,1144 866,1144 866,1036H832C832,1112 308,1112 308,1036z', '#5F5A78'),
    line('M274,1036C274,1144 866,1144 866,1036M832,1036C832,1112 308,1112 308,1036'),
    steam(330, 980),
    steam(820, 980),
  ),
  tutor: guest('太师', {
    ...robed({ age: 'old', hairColour: 'white', wears: ['officialHat', 'longBeard'], skin: '#BFD0F5' }, 0),
    mood: 'shy',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-112, 250] }, { to: [104, 166] }],
    holds: [prop('bowl-with-spoon', 96, { y: -22 }), undefined],
  }),
  icicles: cel('M-13,80H13L0,138zM-126,-94h20l-10,42zM-98,-92h14l-7,26zM106,-94h20l-10,38z', '#DFF3FF', { line: 4 }),
  ladles: guest('闸官', {
    ...robed({ strong: true, hair: 'curly', wears: ['beard'] }, 9),
    mood: 'shock',
    look: 1,
    armsDo: ['cheeks', { to: [92, 196] }],
    holds: [undefined, ladle(120)],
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
      cel('M-34,-14L-42,66H42L34,-14z', '#C98A5A', { line: 4.5 }),
      cel(ellipse(0, -16, 44, 15), '#F0C08A', { line: 4.5 }),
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
