/** Early summer on the terraces: a hundred and ten people, thirteen marks, and a gap in the middle. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  headOf,
  laneDoor,
  nobody,
  note,
  type PersonOptions,
  path,
  pictures,
  place,
  portrait,
  prop,
  put,
  roundRect,
  scene,
  stack,
  tofu,
} from '../../../../kit/index.ts';

const MARKS: readonly (readonly [mark: Drawing, colour: string, look: PersonOptions])[] = [
  [prop('pencil', 70), '#E0903F', {}],
  [prop('honeybee', 70), '#F2C14E', {}],
  [tofu(70), '#F1EDE4', { outfit: 'apron' }],
  [prop('anchor', 70), '#4FA3D9', { outfit: 'sailor' }],
  [centred(headOf({ wears: ['operaLady'], hair: 'bun', sex: 'f' })), '#E8455E', { wears: ['operaLady'] }],
  [prop('thread', 70), '#9B78F0', {}],
  [prop('green-book', 70), '#4E9A6A', {}],
  [prop('hammer', 70), '#6B6480', { wears: ['soot'] }],
  [prop('ewe', 70), '#D9C3A9', {}],
  [prop('teacup-without-handle', 70), '#7FB85A', {}],
  [prop('herb', 70), '#35A58A', {}],
  [prop('steaming-bowl', 70), '#E0654A', {}],
  [prop('zzz', 70), '#7E8FD6', { mood: 'sleep' }],
];
const ROLES: readonly PersonOptions[] = [
  { age: 'old', hair: 'receding', wears: ['moustache'] },
  { sex: 'f', age: 'old', hair: 'bun' },
  { hair: 'crew' },
  { sex: 'f', hair: 'bob' },
  { hair: 'curly', wears: ['goatee'] },
  { sex: 'f', hair: 'wavy' },
  { age: 'teen', hair: 'spiky' },
  { sex: 'f', age: 'child', hair: 'twin' },
  { age: 'child', hair: 'fringe' },
];
const HAIR_OF = ['black', 'brown', 'chestnut', 'black', 'red', 'blonde', 'black'] as const;
const MOODS = ['happy', 'calm', 'laugh', 'smug', 'wink', 'shy', 'talk'] as const;
const villager = (family: number, i: number) => {
  const [mark, colour, look] = MARKS[family] ?? [stack(), C.blue, {}];
  const role = ROLES[i] ?? {};
  return portrait(
    {
      ...role,
      hairColour: role.age === 'old' ? (family % 2 ? 'white' : 'grey') : HAIR_OF[(family + i) % 7],
      skin: family % 4 === 3 ? 'tan' : 'light',
      colour,
      mood: MOODS[(family * 3 + i * 2) % 7],
      ...look,
      wears: [...(role.wears ?? []), ...(look.wears ?? [])],
    },
    family === 4 ? prop('rose', 60) : mark,
    { side: 56 },
  );
};
const GREENS = ['#A9D36B', '#93C55A', '#B8DC7C', '#86B850'];
const edgeOf = (row: number): number => row * 154 - 1000;
const terrace = (row: number) => {
  const y = edgeOf(row);
  const bend = row % 2 ? 14 : -14;
  return stack(
    fill(`M-520,${y - 76}Q0,${y - 76 + bend} 520,${y - 76}V${y + 110}H-520z`, GREENS[row % 4] ?? '#A9D36B'),
    Array.from({ length: 13 }, (_, i) =>
      prop('seedling', 26, { x: i * 62 - 372 + (row % 2) * 30, y: y - 44, line: 2.5 }),
    ),
    cel(`M-520,${y + 42}Q0,${y + 42 + bend} 520,${y + 42}V${y + 74}Q0,${y + 74 + bend} -520,${y + 74}z`, '#B5854E', {
      line: 4.5,
    }),
  );
};
const board = (row: number, family: number) => {
  const [mark, colour] = MARKS[family] ?? [stack(), C.blue];
  return at(
    stack(
      cel(roundRect(-42, -26, 84, 52, 8), colour, { line: 4 }),
      fill(roundRect(-36, -20, 72, 40, 5), '#FFF9EA'),
      fit(mark, 42, 36),
    ),
    -310 + (row % 3) * 8,
    edgeOf(row) + 60,
  );
};
const middle = (() => {
  const y = 6 * 154 - 1000;
  return stack(
    fill(ellipse(0, y + 10, 190, 70), '#FFF3C4', { opacity: 0.8 }),
    at(nobody('#FFFFFF', '#8A5A3C'), 66, y - 8, { scale: 0.96 }),
    prop('camera', 62, { x: -250, y: y + 8 }),
  );
})();
const hill = stack(
  fill('M-520,-1200H520V1200H-520z', gradient(['#8FD0F5', '#CFEFFF', '#A9D36B'])),
  prop('sun', 110, { x: 300, y: -1120 }),
  Array.from({ length: 14 }, (_, row) => terrace(row)),
  MARKS.map((_, family) => board(family < 6 ? family : family + 1, family)),
  middle,
);

/** The same terraces far to both sides: a strip that is stretched. */
const slopes = stack(
  fill('M-20,-1200H20V1200H-20z', gradient(['#8FD0F5', '#CFEFFF', '#A9D36B'])),
  Array.from({ length: 14 }, (_, row) =>
    stack(
      fill(path`M-20,${edgeOf(row) - 76}h40v186h-40z`, GREENS[row % 4] ?? '#A9D36B'),
      fill(path`M-20,${edgeOf(row) + 40}h40v36h-40z`, '#3D2436'),
      fill(path`M-20,${edgeOf(row) + 44}h40v28h-40z`, '#B5854E'),
    ),
  ),
);

/** Locked houses among trees: everybody is out on the hill. */
const hamlet = (turn: number) =>
  stack(
    [-370, -250, -130, -10, 110, 230, 350].map((y, i) =>
      stack(
        prop((i + turn) % 3 ? 'deciduous-tree' : 'evergreen-tree', 110, { x: i % 2 ? 70 : -70, y: y - 14 }),
        prop((i + turn) % 2 ? 'house' : 'house-with-garden', 110, { x: i % 2 ? -50 : 50, y }),
      ),
    ),
  );

/** What the seedlings of a terrace have become while its family found together. */
const BLOOMS = ['sunflower', 'tulip', 'blossom', 'hibiscus'];
const bloom = (kind: string) =>
  stack(Array.from({ length: 13 }, (_, i) => prop(kind, 36, { x: i * 62 - 372, line: 3 })));

export default pictures('f23787', {
  ...Object.fromEntries(BLOOMS.map((kind, i) => [`bloom${i}`, bloom(kind)])),
  // Every door in the village is locked this morning.
  away: scene(
    place('village'),
    put(laneDoor({ width: 300, height: 380 }), 500, 560),
    put(prop('locked', 90), 500, 500),
    put(note(['都去照相了', '狗也去了'], { width: 240, height: 130 }), 500, 350),
    put(prop('rooster', 120), 720, 690),
  ),
  ribbon: cel(roundRect(0, -7, 120, 14, 4), '#E0453A', { line: 4 }),
  west: hamlet(0),
  east: hamlet(1),
  slopes: framed(slopes, -10, -1100, 20, 2200),
  wall: framed(hill, -500, -1100, 1000, 2200),
  eldest: portrait(
    { sex: 'f', age: 'old', hair: 'bun', hairColour: 'white', outfit: 'qipao', wears: ['glasses'], mood: 'happy' },
    prop('rose', 50),
  ),
  photographer: portrait(
    { hair: 'crew', outfit: 'vest', colour: '#7A8F5A', wears: [['cap', '#8A5A3C']], mood: 'shy' },
    prop('camera', 56),
  ),
  ...Object.fromEntries(
    Array.from({ length: 13 }, (_, family) =>
      Array.from(
        { length: family < 6 ? 9 : 8 },
        (_, i) => [1 + family * 9 - Math.max(0, family - 6) + i, villager(family, i)] as const,
      ),
    ).flat(),
  ),
  nobody: nobody('#F4FBDD', '#6E9A4A'),
  banner: card.row('#A9D36B', villager(0, 2), nobody('#FFFFFF', '#8A5A3C'), { place: 3, count: 4, y: 106 }),
});
