/** A wedding on the river lawn: the bouquet flies, and everybody returns it. */
import {
  at,
  bundle,
  card,
  cel,
  clipTo,
  ellipse,
  fill,
  fit,
  framed,
  head,
  LOOKS,
  line,
  nobody,
  pictures,
  place,
  portrait,
  prop,
  scene,
  stack,
  standIn,
} from '../../../../kit/index.ts';

const river = at(scene(place('waterside.river', { size: 'full', time: 'evening' })), 0, -550, { scale: 1.15 });
/** Roses around the pair, and lamps over all guests. */
const arch = stack(
  line('M-372,-262C-380,-520 20,-520 12,-262', '#3D2436', 26),
  line('M-372,-262C-380,-520 20,-520 12,-262', '#FFFDFF', 18),
  [
    [-372, -282],
    [-366, -340],
    [-340, -394],
    [-296, -432],
    [-240, -452],
    [-180, -458],
    [-120, -452],
    [-64, -432],
    [-20, -394],
    [6, -340],
    [12, -282],
  ].map(([x = 0, y = 0], i) =>
    prop(['hibiscus', 'cherry-blossom', 'white-flower'][i % 3] ?? '', i % 3 ? 44 : 54, {
      x,
      y,
      turn: i * 40,
      line: 3.5,
    }),
  ),
);
const lamps = [-196, 36, 268].map((y, row) =>
  stack(
    line(`M-500,${y}Q-250,${y + 34} 0,${y}Q250,${y + 34} 500,${y}`, '#5A4472', 4),
    Array.from({ length: 12 }, (_, i) => {
      const x = i * 84 - 462;
      const sag = 17 * (1 - (((Math.abs(x) % 500) - 250) / 250) ** 2);
      return stack(
        fill(ellipse(x, y + sag + 9, 19), '#FFE08A', { opacity: 0.35 }),
        cel(ellipse(x, y + sag + 9, 9), (i + row) % 2 ? '#FFD95E' : '#FFB7CC', { line: 3 }),
      );
    }),
  ),
);
const HOPS = [
  'M-90,-346Q0,-440 90,-346',
  'M90,-346Q180,-440 270,-346',
  'M270,-346Q370,-230 270,-114',
  'M270,-114Q180,-210 90,-114',
  'M90,-114Q0,-210 -90,-114',
  'M-90,-114Q-180,-210 -270,-114',
  'M-270,-114Q-370,2 -270,118',
  'M-270,118Q-180,22 -90,118',
  'M-90,118Q0,22 90,118',
  'M90,118Q180,22 270,118',
  'M270,118Q370,234 270,350',
  'M270,350Q180,254 90,350',
  'M90,350Q0,254 -90,350',
  'M-90,350Q-180,254 -270,350',
];
const petals = stack(
  line(HOPS.join(''), '#FFFFFF', 13, { dash: '2 24', opacity: 0.95 }),
  line(HOPS.join(''), '#FF86AE', 8, { dash: '2 24' }),
);
const cloth = (half: number) =>
  stack(
    fill(ellipse(0, 116, half, 10), '#3D2436', { opacity: 0.2 }),
    cel(
      `M${-half},56C${-half - 2},80 ${-half - 6},96 ${-half - 8},110Q${-half / 2},122 0,112Q${half / 2},122 ${half + 8},110C${half + 6},96 ${half + 2},80 ${half},56z`,
      '#FFFDFF',
      { inside: line([-0.66, -0.25, 0.2, 0.62].map((t) => `M${half * t},70l${t * 8},40`).join(''), '#DCD3E6', 4) },
    ),
    cel(ellipse(0, 56, half, 11), '#FFFFFF', { line: 4 }),
  );
/** A small table with whatever tells who belongs there. */
const table = (thing: string) => stack(cloth(72), at(fit(prop(thing, 50), 54, 54), -44, 38));
/** Something held high. */
const above = { x: 26, y: -30, side: 78, below: 84 };

export default pictures('f23253', {
  wall: framed(stack(river, clipTo(at(river, 0, 500), 'M-500,430H500V600H-500z'), lamps, arch), -500, -600, 1000, 1200),
  petals: framed(petals, -400, -480, 800, 960),
  bouquet: prop('bouquet', 84, { turn: -24 }),
  hearts: stack(prop('red-heart', 54, { turn: -12 }), prop('red-heart', 34, { x: 38, y: -34, turn: 14 })),
  high: stack(
    cloth(170),
    prop('birthday-cake', 64, { y: 26 }),
    prop('clinking-glasses', 44, { x: -148, y: 36 }),
    prop('clinking-glasses', 44, { x: 148, y: 36, flip: true }),
  ),
  nobody: nobody('#FFFFFF', '#4A6B3A'),
  19: portrait({ as: 'bride', mood: 'laugh', look: 1 }),
  29: portrait({ as: 'groom', mood: 'shy', look: -1 }),
  1: portrait(
    { hair: 'crew', outfit: 'suit', wears: [['headband', '#E0453A']], mood: 'angry', pose: 'hips' },
    undefined,
    {
      below: 80,
    },
  ),
  2: portrait(
    { age: 'child', hair: 'fringe', outfit: 'dungarees', mood: 'laugh', pose: 'cheer' },
    prop('net-with-handle', 90),
    above,
  ),
  3: portrait(
    { sex: 'f', hair: 'bob', outfit: 'dress', colour: '#9B78F0', mood: 'calm', pose: 'up' },
    prop('umbrella', 100),
    { side: 96, x: 2, y: -26, below: 84 },
  ),
  4: portrait(
    { as: 'farmer', skin: 'tan', wears: ['strawHat', 'bowTie'], mood: 'smug', pose: 'hold' },
    prop('watermelon', 90),
    { x: 14, y: 36, side: 64, below: 60 },
  ),
  5: portrait(
    { sex: 'f', hair: 'tail', outfit: 'sport', colour: '#5CC94C', mood: 'wink', armsDo: [undefined, 'wave'] },
    prop('badminton', 80),
    { ...above, x: 36, y: -26 },
  ),
  6: standIn(stack(prop('dog', 120), prop('tulip', 50, { x: -52, y: -4, turn: -70 }))),
  7: portrait(
    { age: 'child', hair: 'spiky', outfit: 'suit', wears: ['bowTie'], mood: 'scared', armsDo: [undefined, 'up'] },
    prop('balloon', 90),
    above,
  ),
  8: portrait({ hair: 'curly', outfit: 'checked', wears: ['beard'], mood: 'calm', pose: 'cover' }, prop('camera', 90), {
    x: 0,
    y: 0,
    side: 78,
  }),
  9: portrait(
    { hair: 'mohawk', hairColour: 'red', outfit: 'waiter', wears: ['sunglasses'], mood: 'smug', pose: 'cheer' },
    prop('drum', 100),
    { x: 0, y: 30, side: 60, below: 80 },
  ),
  10: portrait({ as: 'cook', weight: 0.7, mood: 'shock' }, prop('birthday-cake', 90), { x: 26, y: 26, side: 66 }),
  11: portrait({ sex: 'f', hair: 'bun', outfit: 'flowered', mood: 'sleep' }, bundle({ mood: 'laugh' }), {
    x: 18,
    y: 20,
    side: 78,
  }),
  12: portrait(
    { sex: 'f', hair: 'wavy', hairColour: 'chestnut', outfit: 'gown', colour: '#FFB7CC', mood: 'angry', pose: 'up' },
    prop('high-heeled-shoe', 80),
    { ...above, x: 34, side: 62 },
  ),
  13: portrait({ ...LOOKS.zhongLi, wears: ['strawHat'], mood: 'wink', tilt: 22 }),
  14: portrait(
    { sex: 'f', hair: 'twin', outfit: 'waiter', mood: 'shock', armsDo: [undefined, 'up'] },
    stack(cel(ellipse(0, 16, 46, 10), '#D8D3E6'), prop('clinking-glasses', 46, { y: -8 })),
    { x: 32, y: -30, side: 62, below: 70 },
  ),
  clue1: table('soccer-ball'),
  clue2: table('butterfly'),
  clue3: table('cloud-with-rain'),
  clue4: table('kitchen-knife'),
  clue5: table('feather'),
  clue6: table('bone'),
  clue7: table('yarn'),
  clue8: table('framed-picture'),
  clue9: table('musical-notes'),
  clue10: table('candle'),
  clue11: table('baby'),
  clue12: table('footprints'),
  clue13: table('sun'),
  clue14: table('clinking-glasses'),
  banner: card.plain(
    '#8CCB6E',
    [prop('bouquet', 92), 151, 44, { turn: 24 }],
    [head({ sex: 'f', hair: 'bob', mood: 'shock', look: 1 }), 52, 142, { scale: 0.72 }],
    [head({ hair: 'spiky', mood: 'scared' }), 151, 150, { scale: 0.72 }],
    [head({ hair: 'curly', hairColour: 'red', mood: 'sleep', look: -1 }), 250, 142, { scale: 0.72 }],
  ),
});
