/** A street before breakfast, seen from above: eleven debts around one pot, and one banknote. */
import {
  arm,
  at,
  banknote,
  buns,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  guest,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  plaque,
  portrait,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steaming,
  throng,
  tofu,
  words,
} from '../../../../kit/index.ts';
import { FEET } from './street.ts';
import texts from './texts.ts';

/** What somebody has got and not paid: a red slip hangs on it. */
const owed = (thing: Drawing, size = 104): Drawing =>
  at(
    stack(
      fit(thing, size, size),
      at(plaque('欠', 34, { width: 46, height: 44, colour: '#E0453A' }), size * 0.36, size * 0.36, { turn: 8 }),
    ),
    0,
    -size * 0.3,
  );
/**
 * Only the last debtor uses this: what she owes is written on paper, where the others hold up a
 * thing.
 */
const rent = note(['房租'], { width: 110, height: 84 });
/** In the order of the ring: who they are, and what they owe for. */
const DEBTORS: readonly (readonly [PersonOptions, Drawing])[] = [
  [{ as: 'cook', sex: 'f', hair: 'bun', mood: 'laugh' }, tofu(100)],
  [{ hair: 'crew', outfit: 'apron', colour: '#F7F5FF', weight: 0.8, mood: 'calm' }, prop('mans-shoe', 100)],
  [{ age: 'old', hair: 'bald', outfit: 'vest', wears: ['glasses', 'moustache'], mood: 'doubt' }, prop('tulip', 100)],
  [
    { sex: 'f', hair: 'twin', hairColour: 'chestnut', outfit: 'dungarees', wears: ['strawHat'], mood: 'happy' },
    prop('old-key', 100),
  ],
  [{ hair: 'short', outfit: 'hoodie', colour: '#9B78F0', wears: ['curlers'], mood: 'smug' }, prop('mirror', 100)],
  [{ hair: 'mohawk', hairColour: 'pink', outfit: 'waiter', mood: 'wink' }, prop('scissors', 100)],
  [
    { age: 'old', hair: 'crew', skin: 'tan', outfit: 'tang', colour: '#7A8FB5', wears: ['goatee'], mood: 'calm' },
    prop('red-apple', 100),
  ],
  [
    { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#5CC94C', wears: [['towel', '#FFCB3D']], mood: 'talk' },
    prop('dress', 100),
  ],
  [{ sex: 'f', hair: 'bob', outfit: 'flowered', wears: ['glasses'], mood: 'shy' }, prop('fish', 100)],
  [{ skin: 'tan', outfit: 'raincoat', wears: [['beanie', '#3F6FC8'], 'beard'], mood: 'laugh' }, prop('newspaper', 100)],
  [
    {
      sex: 'f',
      age: 'old',
      hair: 'bob',
      outfit: 'coat',
      colour: '#8E6FB5',
      wears: [['scarf', '#FF9A3D']],
      mood: 'smug',
    },
    rent,
  ],
];

/** Whoever comes has a stool at the pot, and no two of them are alike. */
const SEATS = [C.red, C.teal, C.yellow, C.blue, C.orange, C.green, C.pink] as const;
/**
 * One stool for each entry of FEET, in the same order, so stool i belongs to piece i + 1. FEET
 * counts y upwards and a drawing downwards, hence the minus: [158, 146] puts the first stool at
 * 158, -154. Indices 1, 4, 7 and 10 become crates and take no seat colour; the others alternate
 * between a square and a round seat. The turn goes through -5, -2, 1 and 4 and then starts again,
 * so that the row does not look ruled.
 */
const stools = FEET.map(([x, y], i) =>
  at(
    stack(
      fill(ellipse(0, 4, 50, 11), '#6B5470', { opacity: 0.35 }),
      i % 3 === 1
        ? // a crate will do
          cel(roundRect(-36, -46, 72, 48, 5), '#C98F5A', {
            line: 4.5,
            inside: line('M-40,-30H40M-40,-14H40', '#9C6A3C', 4),
          })
        : stack(
            line('M-26,-44L-34,0M26,-44L34,0M-30,-18H30', INK, 10),
            line('M-26,-44L-34,0M26,-44L34,0M-30,-18H30', '#C98F5A', 4),
            cel(i % 3 ? ellipse(0, -48, 38, 13) : roundRect(-38, -58, 76, 20, 8), SEATS[i % 7] ?? C.red, { line: 4.5 }),
          ),
    ),
    x,
    -y - 8,
    { turn: ((i * 5) % 4) * 3 - 5 },
  ),
);
/** Children have drawn the ring, and which way it goes. */
const ring = stack(
  line(
    'M70,-92Q330,-96 344,-40Q350,140 330,240Q180,300 -10,294T-330,240Q-376,40 -348,-70Q-300,-100 -100,-96',
    '#FFFFFF',
    10,
    {
      opacity: 0.5,
      dash: '26 14',
    },
  ),
  line('M62,-108L92,-92L62,-76M330,40L344,66L360,40M40,282L12,294L40,308M-360,66L-350,38L-336,64', '#FFFFFF', 12, {
    opacity: 0.7,
  }),
);
/** Cobbles, larger the nearer they are. */
const cobbles = Array.from({ length: 11 }, (_, row) => {
  // The square term makes the rows move apart as the stones grow. Row 0 starts at -206 and is 26
  // high, row 1 starts at -173.4, and row 10 starts at 354 and is 76 high. The step from one row
  // to the next is 32.6 + 5.2 * row, which stays larger than the height, so rows never overlap;
  // change both formulas together.
  const [y, height] = [-206 + 30 * row + 2.6 * row * row, 26 + 5 * row];
  // Width follows height, so a stone keeps its shape in every row: 44.2 wide in row 0, 129.2 in
  // row 10.
  const width = height * 1.7;
  // Rounded up so that the last stone reaches past the right edge: 24 stones in row 0, 9 in row
  // 10. Odd rows are shifted by half a stone, as in a laid pavement. The colour index moves on by
  // 7, which is 1 modulo 3, so two neighbours in a row never share a colour.
  return Array.from({ length: Math.ceil(1040 / width) }, (_, i) =>
    fill(
      roundRect(-510 + (i + (row % 2) / 2) * width, y, width - 7, height - 1, height * 0.36),
      ['#C9B7C4', '#D3C2CC', '#BFADBD'][(i * 7 + row * 5) % 3] ?? '#C9B7C4',
    ),
  );
});
/** One shop beside the other, and all of them have opened. */
const shop = (x: number, colour: string) =>
  stack(
    cel(path`M${x - 92},-560H${x + 92}V-206H${x - 92}z`, '#E9C49A'),
    cel(path`M${x - 70},-330H${x + 70}V-206H${x - 70}z`, '#5A4468', { line: 5 }),
    cel(roundRect(x - 78, -246, 156, 42, 5), '#B5774A', { line: 5 }),
    cel(path`M${x - 92},-560H${x + 92}V-316q-23,26 -46,0t-46,0t-46,0t-46,0z`, colour),
    fill(path`M${x - 46},-556h46v240q-23,22 -46,0zM${x + 46},-556h42v240q-20,22 -42,0z`, '#FFF6E3'),
  );
/**
 * The order of the layers matters: the rim is 172 wide to each side and hides the straight top
 * edge of the body, which ends at 170. The buns come last and stand alternately at -16 and 4, so
 * they look like two rows.
 */
const stove = steaming(
  stack(
    fill(ellipse(0, 76, 190, 44), '#B98A62', { opacity: 0.6 }),
    cel('M-170,-10V50Q-160,96 0,98Q160,96 170,50V-10z', '#B5634A', {
      inside: line('M-168,30Q0,84 168,30M-90,44V88M0,56V96M90,44V88', '#8E4636', 5),
    }),
    cel(ellipse(0, -12, 172, 50), '#D9DDEA'),
    fill(ellipse(0, -10, 146, 38), '#FFF3DC'),
    [-84, -28, 34, 88].map((x, i) => at(buns(1, 60), x, i % 2 ? 4 : -16)),
  ),
  2,
);
/**
 * Three pips on the diagonal, since the same number serves as x and y. Drawn large and scaled down
 * where it is used, to 0.6 beside the open box and 0.5 on the lid.
 */
const dice = stack(
  cel(roundRect(-34, -34, 68, 68, 12), '#FFFFFF'),
  [-16, 0, 16].map((d) => fill(ellipse(d, d, 7), '#E0453A')),
);
/** A banknote with a cat for a head of state. */
const toy = stack(
  cel(roundRect(-104, -60, 208, 120, 9), '#FF9EC0', { line: 6 }),
  line(roundRect(-93, -49, 186, 98, 5), '#FFFFFF', 4),
  cel(ellipse(0, 0, 42), '#FFF6E3', { line: 4 }),
  prop('cat-face', 66),
  [-70, 70].map((x) => at(words('10', 30, { colour: '#7A2E5A' }), x, x < 0 ? -28 : 30)),
);
/**
 * The head is painted after the body and reaches 6 below the body's upper edge, which hides the
 * joint.
 */
const pawn = (colour: string) =>
  stack(cel('M-18,22Q-8,0 -8,-12H8Q8,0 18,22z', colour, { line: 4 }), cel(ellipse(0, -18, 12), colour, { line: 4 }));
/** His game, open before him: there were four notes. */
const missing = stack(
  cel(roundRect(-112, -70, 224, 140, 12), '#5B8FE8', { line: 6 }),
  cel(roundRect(-98, -56, 196, 112, 6), '#2F5AA8', { line: 4 }),
  [0, 1, 2].map((i) => at(toy, i % 2 ? 48 : -48, i < 2 ? -27 : 28, { scale: 0.42 })),
  line(roundRect(7, 5, 82, 46, 5), '#FFFFFF', 5, { dash: '10 8' }),
);
/** What it was missing from. */
const game = stack(
  cel('M-92,-12L-78,-96H78L92,-12z', '#3F74D0', { inside: fill('M-66,-84H66L76,-20H-76z', '#2F5AA8') }),
  at(pawn(C.green), 58, -34),
  [-36, 22].map((x, i) => at(toy, x, -34 + i * 6, { scale: 0.46, turn: i * 16 - 10 })),
  cel(roundRect(-92, -12, 184, 50, 7), '#5B8FE8'),
  at(dice, 0, 14, { scale: 0.5 }),
);
/**
 * A whole slip with the sign for a debt; the party scatters it among the torn ones.
 */
const slip = plaque('欠', 24, { height: 32, colour: '#FFF6E3', ink: '#E0453A' });
/**
 * The right edge runs in a zigzag instead of straight down, so the slip looks torn through.
 */
const half = cel('M-24,-16H6L-4,0L8,16H-24z', '#FFF6E3', { line: 4 });

/**
 * The keys are the names by which the scene and the level's runs ask for a picture, so a renamed
 * key has to be renamed there too. The wall is drawn around 0 and then moved by 500, 875 to the
 * middle of the screen. The 22 papers at the party get their places from remainders, not from
 * chance, so the picture is the same each time: x stays within 150 to 849, y within 460 to 809.
 * Paper 1, for example, is a whole slip at 421, 542 with a turn of 47.
 */
export default pictures('f22633', {
  wall: ownScreen(
    at(
      stack(
        fill('M-500,-875H500V875H-500z', '#A893A8'),
        cobbles,
        [-368, -184, 0, 184, 368].map((x, i) => shop(x, [C.red, C.teal, C.yellow, C.blue, C.pink][i] ?? C.red)),
        ring,
        stools,
      ),
      500,
      875,
    ),
  ),
  fang: live('landlady', {
    mood: 'happy',
    armsDo: [{ to: [-112, 296] }, { to: [112, 220] }],
    holds: [undefined, owed(buns(1, 100), 120)],
  }),
  spilt: stack(at(missing, 112, 214, { scale: 0.78, turn: -6 }), at(dice, -2, 196, { scale: 0.6, turn: 18 })),
  21: portrait(LOOKS.landlady),
  stove,
  tenner: fit(banknote('10'), 104, 70),
  paperboy: guest('送报的', {
    hair: 'short',
    outfit: 'delivery',
    wears: [['cap', C.blue]],
    mood: 'sleep',
    pose: 'floor',
    holds: [undefined, prop('rolled-up-newspaper', 130)],
  }),
  boy: guest('小孩', { age: 'child', hair: 'spiky', outfit: 'kid', mood: 'sad', pose: 'squat' }),
  ...Object.fromEntries(
    DEBTORS.flatMap(([look, debt], i) => {
      // Pieces count from 1 and DEBTORS from 0. The same number picks the name, the stool and the
      // place in FEET, so moving a line in DEBTORS gives that person another number everywhere.
      // Each debtor yields two pictures: the seated guest with the debt at 132, and the portrait
      // to be dragged with it at the default 104.
      const id = i + 1;
      return [
        [
          `on${id}`,
          guest(texts.names?.[id] ?? '', {
            ...look,
            armsDo: [undefined, { to: [112, 214] }],
            holds: [undefined, owed(debt, 132)],
          }),
        ],
        [id, portrait(look, owed(debt), { side: 62 })],
      ];
    }),
  ),
  party: scene(
    place('oldStreet', { size: 'full', without: ['bench'] }),
    // Only the crown of the tree is seen above the roofs.
    ...[
      [164, 500, -30],
      [216, 476, 16],
      [252, 520, 50],
      [196, 540, -8],
      [236, 568, 24],
      [158, 560, -50],
    ].map(([x = 0, y = 0, turn = 0]) => put(prop('maple-leaf', 50, { line: 3 }), x, y, { turn })),
    put(
      throng(
        DEBTORS.map(([look]) => ({ ...look, mood: 'laugh', pose: 'cheer' })),
        { width: 760, rows: 2, scale: 0.8 },
      ),
      500,
      1130,
    ),
    ...Array.from({ length: 22 }, (_, i) =>
      put(i % 2 ? slip : half, 150 + ((i * 271) % 700), 460 + ((i * i * 53 + i * 29) % 350), { turn: i * 47 }),
    ),
  ),
  winner: live('landlady', { mood: 'shock', shows: toy }),
  kid: guest('小孩', {
    age: 'child',
    hair: 'spiky',
    outfit: 'kid',
    mood: 'angry',
    look: -1,
    armsDo: [{ to: [-88, 128] }, { to: [88, 128] }],
    holds: [at(game, 88, 6), undefined],
  }),
  banner: card.plain(
    card.ground('plain', '#FFD98A'),
    [banknote('10', { width: 128 }), 151, 92, { turn: -10 }],
    ...[C.red, C.teal, C.purple, C.blue, C.green, C.orange, C.pink].map(
      (sleeve, i): [Drawing, number, number, object] => {
        // Seven arms at steps of 51.4 degrees go almost exactly once round: the first is at 12,
        // the last at 320.4. With another number of sleeves the step has to become 360 divided by
        // that number.
        const turn = i * 51.4 + 12;
        // Math.cos and Math.sin want radians; the drawing's own turn stays in degrees.
        const way = (turn * Math.PI) / 180;
        // The offset is subtracted, so an arm lies on the side opposite to its direction and
        // reaches inwards to the note. The first, at 12 degrees, lands at about 78.6, 83.6, left
        // of the middle. The factors 74 and 50 make the ring an ellipse, wider than it is high.
        return [
          arm('open', { sleeve, size: 0.42, length: 260 }),
          151 - Math.cos(way) * 74,
          94 - Math.sin(way) * 50,
          { turn },
        ];
      },
    ),
  ),
});
