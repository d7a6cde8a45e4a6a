/** A small shop behind the school on its last evening, from inside: ten sweets, and before the hatch everybody who was once ten fen short. */
import {
  arm,
  at,
  bottle,
  C,
  cel,
  centred,
  coin,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  head,
  INK,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const bubble = stack(cel(ellipse(0, 0, 38), '#FF9CC0'), fill(ellipse(-12, -14, 9, 13), '#FFFFFF', { opacity: 0.8 }));
/**
 * The creases come last, in one path, so that no plum covers the crease of another.
 */
const plums = stack(
  cel(ellipse(-18, 8, 22, 20), '#7A3A52'),
  cel(ellipse(18, 10, 22, 20), '#8E4560'),
  cel(ellipse(0, -14, 22, 20), '#9C4F6C'),
  line('M-26,4q8,6 16,0M8,6q8,6 16,0M-8,-18q8,6 16,0', '#5C2A3E', 4),
);
/**
 * The zigzag edge runs from x -32 to 26, which puts the middle at -3; that is why the circle and
 * the word sit at -2 and not at 0. The steps along the top add up to 58 and those along the bottom
 * to -58, so a changed tooth needs its counterpart on the other edge or the side will slant.
 */
const packet = (colour: string, text: string, other = '#FFFFFF') =>
  stack(
    cel(
      path`M-32,-44l6,6l6,-6l6,6l7,-6l7,6l6,-6l6,6l6,-6l8,6V42l-8,-6l-6,6l-6,-6l-6,6l-7,-6l-7,6l-6,-6l-6,6l-6,-6z`,
      colour,
      { line: 4 },
    ),
    fill(ellipse(-2, 0, 22), other),
    at(words(text, 24, { colour: INK }), -2, 0),
  );
const wrappers = stack(
  at(cel('M-36,-16L-22,-8V8L-36,18zM36,-16L22,-8V8L36,18zM-24,-14H24V14H-24z', C.teal, { line: 4 }), -4, -16, {
    turn: -16,
  }),
  at(cel('M-36,-16L-22,-8V8L-36,18zM36,-16L22,-8V8L36,18zM-24,-14H24V14H-24z', C.yellow, { line: 4 }), 6, 18, {
    turn: 12,
  }),
);
/**
 * The sticks cross at about y -3, just inside the lower edge of the blob, which is drawn after
 * them and hides the crossing.
 */
const malt = stack(
  rod('M-22,44L8,-20M22,44L-8,-20', '#E3B97A', 6, { line: 3 }),
  cel('M-28,-10Q-34,-42 0,-44Q36,-42 28,-8Q0,8 -28,-10z', '#D98A2E'),
);
/**
 * The beans follow the cone in the stack, so they lie over its rim. Each row mixes numbers with a
 * colour, which TypeScript reads as `string | number`; `Number` and `String` settle the type and
 * change no value.
 */
const beans = stack(
  cel('M-36,-6L0,44L36,-6Q0,-20 -36,-6z', '#F7F0E0', { inside: line('M-20,4H20M-12,16H12', '#B9AFC6', 4) }),
  [
    [-20, -12, C.red],
    [0, -20, C.yellow],
    [20, -12, C.green],
    [-8, -6, C.blue],
    [10, -4, C.pink],
  ].map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 10), String(colour), { line: 3.5 })),
);
/** Full of bubbles: whoever drinks it has to burp. */
const pop = stack(
  bottle('汽水', { height: 112, colour: C.orange }),
  [
    [-9, -8, 5],
    [8, -18, 4],
    [2, 0, 4],
    [14, -62, 6],
    [-12, -70, 5],
    [4, -80, 4],
  ].map(([x = 0, y = 0, r = 4]) => cel(ellipse(x, y, r), '#FFF6D0', { line: 2.5 })),
);
/**
 * The position decides the id: entry `i` becomes picture `i + 1` and its `new` version. `GROWN` is
 * counted the same way, so the third sweet, the sour packet, shares its number with `grown3`, the
 * firefighter. Reordering one list alone would mix up the customers. The tenth sweet has no
 * grown-up, as `GROWN` ends at nine.
 */
const sweets = [
  bubble,
  plums,
  packet(C.green, '酸', '#F2FFB8'),
  wrappers,
  packet(C.purple, '跳', '#FFE27A'),
  pop,
  malt,
  prop('candy', 92),
  beans,
  prop('lollipop', 96),
];
/**
 * The foot is at y 0. The lid reaches down to -90 and the glass up to -96, so they overlap by 6
 * and the lid has to be drawn last.
 */
const jar = stack(
  cel(roundRect(-46, -96, 92, 96, 20), '#DFF3FB'),
  fill(roundRect(-36, -84, 12, 62, 6), '#FFFFFF', { opacity: 0.9 }),
  cel(roundRect(-40, -112, 80, 22, 8), C.red),
);
/** What each of them has become, and holds up. */
const GROWN: readonly PersonOptions[] = [
  {
    hair: 'curly',
    outfit: 'apron',
    colour: '#C98A5A',
    armsDo: [undefined, { to: [54, 270] }],
    holds: [
      undefined,
      stack(
        rod('M0,0V-96', '#AEB9D6', 8),
        cel(ellipse(0, -128, 34, 38), '#FF9F43'),
        fill(ellipse(-10, -138, 8, 11), '#FFE9B8'),
      ),
    ],
  },
  { sex: 'f', hair: 'bob', as: 'doctor' },
  { as: 'firefighter', skin: 'tan' },
  {
    sex: 'f',
    hair: 'bun',
    hairColour: 'chestnut',
    outfit: 'dress',
    colour: '#9B78F0',
    wears: [['scarf', '#FFD95E']],
    armsDo: [{ to: [-34, 176] }, undefined],
    holds: [prop('scissors', 84, { y: -20 }), undefined],
  },
  {
    hair: 'mohawk',
    outfit: 'tee',
    colour: '#E8455E',
    pose: 'up',
    holds: [-20, 20].map((turn) => at(rod('M0,30V-76', '#E3B97A', 8), 0, 0, { turn })) as [
      ReturnType<typeof at>,
      ReturnType<typeof at>,
    ],
  },
  { as: 'captain' },
  {
    sex: 'f',
    hair: 'tail',
    as: 'surgeon',
    armsDo: [{ to: [-22, 176] }, undefined],
    holds: [prop('tooth', 84, { y: -14 }), undefined],
  },
  {
    as: 'farmer',
    hair: 'short',
    armsDo: [undefined, { to: [84, 214] }],
    holds: [undefined, prop('pineapple', 100, { y: -26 })],
  },
  {
    hair: 'receding',
    outfit: 'suit',
    wears: ['glasses'],
    armsDo: [undefined, { to: [16, 170] }],
    holds: [undefined, prop('triangular-ruler', 92, { y: -10 })],
  },
];
/**
 * The houses end at y 940, the lower edge of the hatch in `shop`. That hatch is a real hole: the
 * second outline in the wall's path runs the other way round from the first, so the fill leaves it
 * out. Turning its direction round would close the wall.
 */
const street = ownScreen(
  gradient(['#FFB98A', '#FFD9A0', '#FFEBC4']),
  fill('M90,940V640H300V590H420V940zM910,940V610H690V940z', '#F7C592'),
);
/** Who stands inside sees this much of the street. */
const shop = ownScreen(
  fill('M0,0H1000V1750H0zM150,500V940H850V500z', '#8FB59A'),
  fill('M0,0H1000V470H0z', '#7BA388'),
  rod('M150,500V940M850,500V940', '#FFF0D0', 9),
  // The shutter, rolled up for the last time.
  cel(roundRect(126, 420, 748, 92, 12), '#AEB9D6', {
    inside: line('M126,446H874M126,470H874M126,492H874', '#8792B8', 6),
  }),
  // Under the hatch, where children reach up to.
  cel('M0,1010H1000V1750H0z', '#D9A066', { inside: line('M0,1120H1000M0,1240H1000M0,1360H1000', '#C68B4F', 6) }),
  cel(roundRect(110, 934, 780, 84, 10), '#F0C58C'),
  // What is left stands on two boards.
  cel('M330,1018H850V1240H330z', '#8A5A3C', { line: 5 }),
  [1110, 1212].map((y) => cel(roundRect(318, y, 544, 18, 6), '#F0C58C', { line: 5 })),
);
/**
 * Also fills the `tray` in two rows of five, where `i % 5` is the column. The list there leaves
 * out 7, whose place would be x -104 + 2 * 52 = 0, y -26; the dark spot and the dashed ring are
 * drawn at just that point. Another gap would need both changed.
 */
const dime = coin('角', 58);

/**
 * Shared by `laonainai` and `owes`, which add only mood, gaze, arms and what she holds, so she
 * looks the same in both. The sleeve on the banner repeats her colour by hand.
 */
const KEEPER: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'apron',
  colour: '#8FB4D9',
  wears: ['glasses'],
};
/**
 * The shift by -20 puts the lower end at y -4, close to the origin, before `landlady` adds the
 * turn of -30 in a second `at`.
 */
const chalk = at(cel(roundRect(-7, -24, 14, 40, 5), '#FFFFFF', { line: 4 }), 0, -20);
/** Herself, in a few strokes. */
const inChalk = line(
  [
    ellipse(0, -146, 46, 40),
    'M-126,10C-140,-140 140,-140 126,10M-108,-14Q-60,-74 0,-78Q60,-74 108,-14',
    'M-126,10q-22,4 -16,30q8,18 28,8M126,10q22,4 16,30q-8,18 -28,8M-112,52Q-80,132 0,134Q80,132 112,52',
    ellipse(-48, 22, 36, 32),
    ellipse(48, 22, 36, 32),
    'M-12,16q12,-8 24,0M-66,22q18,-16 36,0M30,22q18,-16 36,0M-24,88q24,20 48,0',
  ].join(''),
  '#FFFFFF',
  10,
);
/** Who was ten fen short as a child, and has paid; and who is now. */
const ledger = ownScreen(
  fill('M0,0H1000V1750H0z', '#7BA388'),
  line(Array.from({ length: 13 }, (_, i) => path`M${i * 84},0V1040`).join(''), '#86AE93', 14),
  fill('M0,1040H1000V1750H0z', '#C68B4F'),
  line('M0,1040H1000', INK, 7),
  line('M0,1130H1000M0,1240H1000', '#B0773E', 6),
  cel(roundRect(140, 424, 720, 520, 14), '#B07840', { line: 7 }),
  cel(roundRect(162, 446, 676, 476, 8), '#2F6B58', { line: 5 }),
  at(words('差一毛的', 54, { colour: '#FFF3C4' }), 500, 490),
  // All who owed are wiped out; one is new.
  GROWN.map(({ sex, hair = 'fringe', hairColour, skin }, i) =>
    at(
      head({ sex, hair, hairColour, skin, age: 'child', mood: 'happy' }),
      214 + (i % 2) * 572,
      540 + Math.floor(i / 2) * 76,
      {
        scale: 0.4,
        opacity: 0.16,
      },
    ),
  ),
  at(inChalk, 440, 740),
);

/** Nine of ten. */
const tray = stack(
  cel(roundRect(-146, -106, 292, 116, 12), '#A8673A', { inside: fill(roundRect(-132, -92, 264, 88, 6), '#8A4F2A') }),
  [0, 1, 2, 3, 4, 5, 6, 8, 9].map((i) => at(dime, -104 + (i % 5) * 52, i < 5 ? -70 : -26, { scale: 0.78 })),
  fill(ellipse(0, -26, 24), '#3F2218'),
  at(line(ellipse(0, 0, 22), '#FFD95E', 6, { dash: '9 8' }), 0, -26),
  at(plaque('房租', 30, { colour: C.red }), 96, -118),
);

/**
 * Moods and tilts are picked by remainders of the index, so neighbours differ without a table:
 * `grown5` has `i` 4, which gives mood `sad`, tilt 0 and the heads `calm` and `love`. The level
 * rules switch to head 1, the glad one, once somebody pays. `...look` comes after mood and tilt,
 * so an entry in `GROWN` could override them. In the `new` versions nine sweets shrink to 0.62 and
 * the tenth keeps its size.
 */
export default pictures('f23996', {
  bg: street,
  shop,
  laonainai: guest('守店奶奶', {
    ...KEEPER,
    mood: 'happy',
    look: 1,
    armsDo: [undefined, { to: [90, 190] }],
  }),
  ledger,
  landlady: live('landlady', {
    mood: 'smug',
    look: -1,
    armsDo: ['up', 'hips'],
    holds: [at(chalk, 0, 0, { turn: -30 }), undefined],
  }),
  owes: guest('守店奶奶', {
    ...KEEPER,
    mood: 'shy',
    look: 1,
    armsDo: [{ to: [-144, 176] }, { to: [144, 176] }],
    holds: [at(tray, 122, 40, { scale: 0.86, turn: 5 }), undefined],
  }),
  ...Object.fromEntries(
    GROWN.map((look, i) => [
      `grown${i + 1}`,
      halfHidden(
        repaired(
          `客人${i + 1}`,
          { mood: (['sad', 'calm', 'sad', 'doubt'] as const)[i % 4] ?? 'sad', tilt: (i % 3) * 6 - 6, ...look },
          {
            head: [
              (['sad', 'doubt', 'cry', 'sad', 'calm'] as const)[i % 5] ?? 'sad',
              (['love', 'happy', 'laugh', 'shy'] as const)[i % 4] ?? 'happy',
            ],
          },
        ),
        i < 5 ? 96 : 0,
      ),
    ]),
  ),
  coin: dime,
  ownHand: at(arm('open', { sleeve: C.yellow, size: 0.9 }), 0, 0, { turn: -90 }),
  jar,
  abacus: prop('abacus', 110),
  ...Object.fromEntries(sweets.map((sweet, i) => [i + 1, centred(sweet)])),
  // What is in somebody's mouth.
  ...Object.fromEntries(
    sweets.map((sweet, i) => [`${i + 1}new`, at(centred(sweet), 0, 0, { scale: i < 9 ? 0.62 : 1 })]),
  ),
  banner: poster(
    '#FFD9A0',
    'rays',
    [person({ ...GROWN[2], mood: 'cry', look: 1, pose: 'hold' }), 92, 316, { scale: 0.86 }],
    [
      arm('fist', { sleeve: '#8FB4D9', size: 0.8, holds: prop('lollipop', 120, { x: -6, y: -62, turn: 40 }) }),
      206,
      130,
      { flip: true },
    ],
  ),
});
