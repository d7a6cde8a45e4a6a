/** Early summer on the terraces: a hundred and ten people, thirteen trades, and one chair that nobody takes. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  elderChair,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  INK,
  line,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  portrait,
  prop,
  roundRect,
  small,
  stack,
} from '../../../../kit/index.ts';
import { marriedOf, membersOf } from './index.ts';
import { atWork, camera, ELDEST, hillside, MASTER, photo } from './photoPictures.ts';
import { TRADES } from './tradePictures.ts';

/**
 * The index is a member's place in membersOf, and WHO and VOICES in texts.ts run in the same
 * order. Families from 7 on have eight members, so the ninth role appears only in families 1 to 6.
 */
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
/**
 * The lookup wraps with a literal 7, here and in the two lists below, so a list of another length
 * would leave gaps or unused entries.
 */
const HAIR_OF = ['black', 'brown', 'chestnut', 'black', 'red', 'blonde', 'black'] as const;
/**
 * Picked by family * 2 + i, so neighbours by age differ in colour.
 */
const COLOURS = ['#E0903F', '#4FA3D9', '#E8707E', '#9B78F0', '#4E9A6A', '#F2C14E', '#35A58A'];
/**
 * The step of 2 shares no factor with 7, so the first seven members of a family get seven
 * different moods, unless the trade sets one.
 */
const MOODS = ['happy', 'calm', 'laugh', 'smug', 'wink', 'shy', 'talk'] as const;
/**
 * Role comes first, then the computed looks, then the trade's look, which therefore wins: family
 * 13 sleeps whatever MOODS says. The two wears lists are joined by hand, since a spread would drop
 * the role's moustache when the smith's soot arrives. Family 3's eldest, for example, gets white
 * hair, tan skin, colour 6 and mood (9 + 0) % 7 = 2, 'laugh'.
 */
const villager = (family: number, i: number) => {
  const [mark = stack(), look = {}] = TRADES[family - 1] ?? [];
  const role = ROLES[i] ?? {};
  const isMarried = membersOf(family)[i] === marriedOf(family);
  const { bears, ...rest } = look;
  const plain = portrait(
    {
      ...role,
      hairColour: role.age === 'old' ? (family % 2 ? 'white' : 'grey') : HAIR_OF[(family + i) % 7],
      skin: family % 4 === 3 ? 'tan' : 'light',
      colour: COLOURS[(family * 2 + i) % 7],
      mood: MOODS[(family * 3 + i * 2) % 7],
      ...rest,
      wears: [...(role.wears ?? []), ...(look.wears ?? [])],
    },
    mark,
    { side: 50, x: 36, y: 45 },
  );
  // What the trade leaves on a head lies over the hair, too.
  const who = framed(
    stack(
      plain,
      bears?.face && at(small(bears.face, 0.6), role.age === 'child' ? -4 : -8, role.age === 'child' ? 6 : 0),
    ),
    plain.x,
    plain.y,
    plain.width,
    plain.height,
  );
  // The flower is how a player recognises a married one. The frame is taken over from the plain
  // portrait, so the flower doesn't alter the picture's size.
  return isMarried
    ? framed(stack(who, prop('hibiscus', 50, { x: -42, y: -22 })), who.x, who.y, who.width, who.height)
    : who;
};

/**
 * Must equal STEP in scene.ts, or the seats leave their terraces.
 */
const STEP = 214;
/**
 * Row 0 lies at -1391 and row 13 at 1391, even about the middle. heightOf in scene.ts has the
 * opposite sign, because heights there grow upward.
 */
const edgeOf = (row: number): number => (row - 6.5) * STEP;
/**
 * Four greens taken by row % 4, so terraces that touch differ; slopes uses the same rule to match
 * at the sides.
 */
const GREENS = ['#A9D36B', '#93C55A', '#B8DC7C', '#86B850'];
/**
 * Row 6 belongs to great-grandmother: rows above it hold family row + 1, rows below it family row,
 * so row 7 is family 7. Without the check for row 6, family 6's things would stand there again.
 * Odd families have theirs on the right, opposite to where stand in scene.ts shifts the people.
 */
const terrace = (row: number) => {
  const y = edgeOf(row);
  const bend = row % 2 ? 10 : -10;
  const family = row < 6 ? row + 1 : row;
  const [, , stands] = (row !== 6 && TRADES[family - 1]) || [];
  return stack(
    fill(path`M-520,${y - 120}h1040v200h-1040z`, GREENS[row % 4] ?? ''),
    // A hedge of tea along the wall.
    Array.from({ length: 14 }, (_, i) =>
      cel(ellipse(i * 76 - 494, y - 108, 44, 26), i % 2 ? '#5E9A45' : '#6DAA4E', { line: 4 }),
    ),
    cel(
      path`M-520,${y + 62}Q0,${y + 62 + bend} 520,${y + 62}V${y + 96}Q0,${y + 96 + bend} -520,${y + 96}z`,
      '#B5854E',
      {
        line: 4.5,
      },
    ),
    stands && at(stands, family % 2 ? 252 : -252, y + 56),
  );
};
/** Her chair, and the one beside it. */
const middle = stack(
  fill(ellipse(0, 46, 220, 34), '#FFF3C4', { opacity: 0.8 }),
  at(elderChair(), -70, 54, { scale: 0.8 }),
  at(elderChair(), 70, 54, { scale: 0.8 }),
  at(small(person({ ...ELDEST, mood: 'happy', pose: 'sit', look: 1 }), 0.54), -70, 54),
);
/**
 * Drawn from the top down, so each hedge overlaps the foot of the wall above it. It is wider than
 * the 1000 by 3000 window that wall cuts out.
 */
const hill = stack(
  fill('M-520,-1600H520V1600H-520z', gradient(['#8FD0F5', '#CFEFFF', '#A9D36B'])),
  Array.from({ length: 14 }, (_, row) => terrace(row)),
  at(middle, 0, edgeOf(6)),
);

/** The same terraces far to both sides: a strip that is stretched. */
const slopes = stack(
  fill('M-20,-1600H20V1600H-20z', gradient(['#8FD0F5', '#CFEFFF', '#A9D36B'])),
  Array.from({ length: 14 }, (_, row) =>
    stack(
      fill(path`M-20,${edgeOf(row) - 120}h40v200h-40z`, GREENS[row % 4] ?? ''),
      fill(path`M-20,${edgeOf(row) + 60}h40v38h-40z`, INK),
      fill(path`M-20,${edgeOf(row) + 64}h40v30h-40z`, '#B5854E'),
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

/** What opens along a terrace while its family finds together. */
const BLOOMS = ['sunflower', 'tulip', 'blossom', 'hibiscus'];
/**
 * Thirteen flowers, 62 apart, run from -372 to 372. The level uncovers them from the left: with
 * two of eight seats taken, a quarter of the strip shows.
 */
const bloom = (kind: string) =>
  stack(Array.from({ length: 13 }, (_, i) => prop(kind, 34, { x: i * 62 - 372, line: 3 })));

/**
 * The scene asks for these by name, and for villagers by id as text: '63' is the first of family
 * 8. master and ewe share camera and scale, so swapping them leaves the camera standing where it
 * was.
 */
export default pictures('f23787', {
  ...Object.fromEntries(BLOOMS.map((kind, i) => [`bloom${i}`, bloom(kind)])),
  empty: ownScene(hillside(false)),
  kodak: prop('camera', 60),
  master: at(camera(atWork, 76), 0, 0, { scale: 0.56 }),
  ewe: at(camera(prop('ewe', 200, { y: -98 }), 92), 0, 0, { scale: 0.56 }),
  seated: guest('照相的', { ...MASTER, mood: 'shy', pose: 'sit', look: -1 }),
  print: photo,
  wedding: plaque('囍', 34, { width: 48, height: 44, colour: C.red, ink: '#FFE08A' }),
  ribbon: cel(roundRect(0, -7, 120, 14, 4), '#E0453A', { line: 4 }),
  west: hamlet(0),
  east: hamlet(1),
  slopes: framed(slopes, -10, -1500, 20, 3000),
  wall: framed(hill, -500, -1500, 1000, 3000),
  ...Object.fromEntries(
    TRADES.flatMap((_, i) => membersOf(i + 1).map((id, k): [string, Drawing] => [String(id), villager(i + 1, k)])),
  ),
  // Where the photographer wants somebody, he has been with his chalk.
  nobody: stack(
    fill(ellipse(0, 34, 34, 13), '#6E9A4A', { opacity: 0.4 }),
    line(ellipse(0, 32, 32, 12), '#FFFFFF', 6),
    line('M-13,27L13,37M13,27L-13,37', '#FFFFFF', 6),
  ),
  banner: card.plain(
    '#A9D36B',
    [elderChair(), 70, 178, { scale: 0.66 }],
    [small(person({ ...ELDEST, mood: 'doubt', pose: 'sit', look: 1 }), 0.5), 70, 178],
    [camera(prop('ewe', 200, { y: -98 }), 92), 214, 180, { scale: 0.5 }],
  ),
});
