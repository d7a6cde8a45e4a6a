/** The scene of things that have places of their own: the whole screen, the pile below, and the pieces above everything. */

import { button } from '../../engine/parts/prefabs.ts';
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { breathing, type LevelFolder, levelScene } from '../level/levelScene.ts';
import { PileLevel } from './PileLevel.ts';

/** A piece by the place where it belongs. */
export interface Piece {
  at: XY;
  angle?: number;
  scale?: number;
  /** Drawn above or below its neighbours when it lies there. */
  z?: number;
  /** Where it lies at the start, in a scene without a pile. */
  from?: XY;
  /** In its place it shows the picture '3new'. */
  turns?: boolean;
}

export interface PileScene extends LevelFolder<PileLevel> {
  /** By name, in the order in which they are dealt; each has a picture of its name. */
  pieces: Readonly<Record<string, Piece | XY>>;
  /** Names of pieces that are as good as each other: they share their places. */
  equal?: readonly (readonly (string | number)[])[];
  /** What is seen of a place before it is filled: its picture '3place', or nothing. */
  outlines?: boolean;
  /** Pieces are alive: in their places they breathe. */
  alive?: boolean;
  /** People and furniture behind and before the places. */
  scenery?: readonly Prefab[];
  front?: readonly Prefab[];
  /** Middle of the pile, which shows the pictures 'pile' and 'pileOpen'. */
  pile?: XY;
}

export function pileScene({
  pieces,
  equal = [],
  outlines = false,
  alive = false,
  scenery = [],
  front = [],
  pile = [0, -380],
  above = [],
  ...folder
}: PileScene): Prefab {
  const all = Object.entries(pieces).map(([id, one]): [string, Piece] => [id, isPlace(one) ? { at: one } : one]);
  const deals = typeof folder.level === 'function' ? undefined : folder.level.deals;
  const shared = (id: string) => equal.find((group) => group.map(String).includes(id))?.join(',') ?? id;
  return levelScene(
    { type: PileLevel, ...folder, above },
    sprite('bg=back', { size: [1000, 1750] }),
    ...scenery,
    node('root0', {}, ...all.map((one, i) => placeOf(one, { outlines, breath: alive ? 2.2 + (i % 5) * 0.17 : 0 }))),
    ...front,
    ...(deals === 'open' ? [] : pileAt(pile)),
    node(
      'bg',
      { z: 20 },
      ...all.map(([id, { from, scale }], i) => sprite(`${id}=${shared(id)}`, { at: from, scale, z: i })),
    ),
  );
}

function placeOf(
  [id, { at, angle, scale, z, turns }]: [string, Piece],
  { outlines, breath }: { outlines: boolean; breath: number },
): Prefab {
  return node(
    id,
    { at, angle, scale, z },
    sprite(`${turns ? `${id}new` : id}=picture`, { active: false }, breath > 0 && breathing(breath)),
    outlines && sprite(`${id}place=outline`),
  );
}

/** The pile with the number of what is in it; beside it the name of the piece that was touched last. */
const pileAt = ([x, y]: XY): Prefab[] => [
  button('btn', { at: [x, y], size: [180, 150] }, sprite('pile=closed')),
  sprite('pileOpen=kai', { at: [x, y], active: false }),
  sprite(
    'leftPlate',
    { picture: 'common/counter', at: [x + 96, y - 46], size: [84, 56], z: 1 },
    label('left', '', { size: [70, 44], fontSize: 30, weight: 900 }),
  ),
  sprite(
    'pieceName',
    { picture: 'common/plate', at: [x - 214, y - 40], size: [200, 62], active: false, z: 1 },
    label('text', '', { size: [180, 50], fontSize: 32, weight: 900 }),
  ),
];

const isPlace = (piece: Piece | XY): piece is XY => Array.isArray(piece);
