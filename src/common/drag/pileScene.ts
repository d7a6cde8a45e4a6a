/** The scene of things that have places of their own: the whole screen, the pile below, and the pieces above everything. */

import { seeded, shuffle } from '../../engine/core/random.ts';
import { button } from '../../engine/parts/prefabs.ts';
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { breathing, type LevelFolder, levelScene, optionsOf } from '../level/levelScene.ts';
import { PileLevel, type PileOptions } from './PileLevel.ts';

/** A piece by the place where it belongs; without one it is a part of another piece. */
export interface Piece {
  at?: XY;
  angle?: number;
  scale?: number;
  /** Drawn above or below its neighbours when it lies there. */
  z?: number;
  /** Where it lies at the start, when it is not dealt; somewhere in the heap when left out. */
  from?: XY;
  /** Begins in the place of this name, which is somebody else's. */
  in?: string | number;
  /** In its place it shows the picture '3new'. */
  turns?: boolean;
}

export interface PileScene extends LevelFolder<PileLevel> {
  /** By name, in the order in which they are dealt; each has a picture of its name. */
  pieces: Readonly<Record<string, Piece | XY>>;
  /** The order in which they are dealt, where it is not that of their numbers. */
  order?: readonly (string | number)[];
  /** Names of pieces that are as good as each other: they share their places. */
  equal?: readonly (readonly (string | number)[])[];
  /** What is seen of a place before it is filled: its picture '3place', or nothing. With `outside` in the options it stays: a bed, a bath. */
  outlines?: boolean;
  /** Pieces are alive: in their places they breathe. */
  alive?: boolean;
  /** The picture is 1500 wide and can be moved; its right half is 'bg2', or the left one mirrored. */
  wide?: 'bg' | 'bg2';
  /** Middle and size of each group's area; `counts` tells in its corner how many are missing, and the mark of the first stands for all. */
  areas?: Readonly<Record<string, { at: XY; size: XY; counts?: boolean }>>;
  /** Behind the places, too: what looks as if it mattered. The line of its name says why it does not. */
  innocent?: readonly Prefab[];
  /** People and furniture behind and before the places. */
  scenery?: readonly Prefab[];
  front?: readonly Prefab[];
  /** As in the options; needed by levels with code of their own. */
  deals?: PileOptions['deals'];
  /** Rows of the heap in which pieces lie at the lower edge; 2 when left out. */
  rows?: number;
  /** Middle of the pile, which shows the pictures 'pile' and 'pileOpen'. */
  pile?: XY;
}

export function pileScene({
  pieces,
  order = Object.keys(pieces),
  equal = [],
  outlines = false,
  alive = false,
  scenery = [],
  innocent = [],
  front = [],
  rows = 2,
  wide,
  areas,
  pile = [0, -380],
  deals: dealt,
  above = [],
  ...folder
}: PileScene): Prefab {
  const turn = order.map(String);
  const all = Object.entries(pieces).map(([id, one]): [string, Piece] => [id, isPlace(one) ? { at: one } : one]);
  const inTurn = [...all].sort(([one], [other]) => turn.indexOf(one) - turn.indexOf(other));
  const deals = dealt ?? optionsOf(folder.level)?.deals ?? 'one';
  const placed = new Map(all.map(([id, { at }]) => [id, at]));
  const heap = shuffle(Object.keys(pieces), seeded(5));
  const shared = (id: string) => equal.find((group) => group.map(String).includes(id))?.join(',') ?? id;
  const picture = [
    ...scenery,
    ...innocent,
    ...(areas
      ? [
          node(
            'checkArea',
            {},
            ...Object.entries(areas).map(([name, { at, size }]) => node(name, { at, size, inner: true })),
          ),
        ]
      : []),
    node(
      'root0',
      {},
      ...all.map((one, i) => one[1].at && placeOf(one, { outlines, breath: alive ? 2.2 + (i % 5) * 0.17 : 0 })),
    ),
    ...Object.entries(areas ?? {}).map(([name, area]) => area.counts && missingIn(name, area, optionsOf(folder.level))),
    ...front,
  ].filter((one) => one !== undefined && one !== false);
  return levelScene(
    { type: PileLevel, ...folder, above, props: { innocent: innocentNames(innocent) } },
    ...(wide ? [node('ro', {}, ...halves(wide), ...picture), ...arrows()] : [...halves(), ...picture]),
    ...(deals === 'open' ? [] : pileAt(pile, deals === 'one')),
    node(
      'bg',
      { z: 20 },
      ...inTurn.map(([id, { in: other, from = placed.get(String(other)), scale }], i) => {
        const lies = heap.indexOf(id);
        const at = from ?? (deals === 'one' ? undefined : heapPlace(lies, all.length, rows));
        return sprite(`${id}=${shared(id)}`, { at, scale, z: deals === 'one' ? i : lies });
      }),
    ),
  );
}

const missingIn = (
  name: string,
  { at: [x, y], size: [width, height] }: { at: XY; size: XY },
  options: PileOptions | undefined,
): Prefab => {
  const { length = 0 } = options?.groups?.[name] ?? [];
  return label(`left${name}`, length > 1 ? `×${length}` : '', {
    at: [x + width / 2 - 28, y - height / 2 + 24],
    fontSize: 26,
    weight: 900,
    colour: '#FFE9A8',
  });
};

const SIZE: XY = [1000, 1750];

const halves = (wide?: 'bg' | 'bg2'): Prefab[] =>
  wide
    ? [
        sprite('bg=backWest', { at: [-500, 0], size: SIZE }),
        sprite(`${wide}=backEast`, { at: [500, 0], size: SIZE, scale: wide === 'bg' ? [-1, 1] : 1 }),
      ]
    : [sprite('bg=back', { size: SIZE })];

/** They tell that there is more to see on both sides. */
const arrows = (): Prefab[] =>
  ([-1, 1] as const).map((side) =>
    button(
      side < 0 ? 'west' : 'east',
      { at: [side * 330, 404], size: [80, 80], z: 30 },
      sprite('arrow', { picture: 'common/page-arrow', scale: [side * 0.8, 0.8], inner: true }),
    ),
  );

function placeOf(
  [id, { at, angle, scale, z, turns }]: [string, Piece],
  { outlines, breath }: { outlines: boolean; breath: number },
): Prefab {
  return node(
    id,
    { at, angle, scale, z, inner: true },
    outlines && sprite(`${id}place=outline`),
    sprite(`${turns ? `${id}new` : id}=picture`, { active: false }, breath > 0 && breathing(breath)),
  );
}

/** The pile with the number of what is in it; beside it the name of the piece that was touched last. */
const pileAt = ([x, y]: XY, isNamed: boolean): Prefab[] => [
  button('btn', { at: [x, y], size: [180, 150] }, sprite('pile=closed', { inner: true })),
  sprite('pileOpen=kai', { at: [x, y], active: false }),
  sprite(
    'leftPlate',
    { picture: 'common/counter', at: [x + 96, y - 46], size: [84, 56], z: 1 },
    label('left', '', { size: [70, 44], fontSize: 30, weight: 900 }),
  ),
  ...(isNamed
    ? [
        sprite(
          'pieceName',
          { picture: 'common/plate', at: [x - 214, y - 40], size: [200, 62], active: false, z: 1 },
          label('text', '', { size: [180, 50], fontSize: 32, weight: 900, inner: true }),
        ),
      ]
    : []),
];

/** In rows from the back to the front, not quite straight. Where there are many, each looks out between two before it. */
function heapPlace(i: number, count: number, rows: number): XY {
  const inRow = Math.ceil(count / rows);
  const row = Math.floor(i / inRow);
  if (rows > 2) {
    const step = 650 / (inRow - 0.5);
    return [-325 + ((i % inRow) + (row % 2) / 2) * step, -272 + (rows - 3) * 68 - row * 68];
  }
  const step = 640 / (Math.min(inRow, count - row * inRow) - 1 || 1);
  return [-320 + (i % inRow) * step, -290 - row * 116 + ((i * 37) % 15) - 7];
}

const isPlace = (piece: Piece | XY): piece is XY => Array.isArray(piece);
