/** The scene of a board that is completed from a strip: its spots in their frames, and the pieces below. */

import { seeded, shuffle } from '../../engine/core/random.ts';
import type { ComponentClass } from '../../engine/scene/Component.ts';
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { type LevelFolder, optionsOf } from '../level/levelScene.ts';
import { FreeDragLevel } from './FreeDragLevel.ts';
import { pieceCard, stripLevel } from './stripParts.ts';

export interface StripScene extends LevelFolder<FreeDragLevel> {
  /** Middle of each piece's spot on the board, by the piece's name; rows of them come from `grid`. Pictures and clue names bear the same name. */
  spots: Readonly<Record<string, XY>> | readonly (readonly [name: string | number, at: XY])[];
  /** Side of a piece on the board. */
  size?: XY;
  /** What lies behind the spots; the picture 'wall' when left out. */
  board?: readonly Prefab[];
  /** Picture of the empty frame around each spot, or 'own': 'back3' lies behind spot 3. That called 'nobody' goes when its piece comes. */
  frame?: string;
  /** Place of the picture 'clue3' before spot 3, and so on: what tells who belongs there, and stays. */
  clues?: XY;
  /** Clues go when their piece comes. */
  cluesGo?: boolean;
  /** False where placed pieces show no name. */
  plates?: boolean;
  /** Sizes of single pieces on the board. */
  sizes?: Readonly<Record<string, XY>>;
  /** Pictures that come when one of these pieces is placed: `{ '3,5': [x, y] }` shows 'link3,5'. */
  links?: Readonly<Record<string, XY | Link>>;
  /** Before all pieces. */
  front?: readonly Prefab[];
  /** Where a tall board is seen at the start: so far dragged up. */
  start?: number;
  /** Size of a board that is dragged and zoomed on all sides. */
  chart?: XY;
  /** Scale at which it opens, and the smallest. */
  zoom?: XY;
  /** Pieces that fit on each other's spots. */
  twins?: readonly (readonly (string | number)[])[];
  /** Notes under spots that are still empty, by one name or several: '27,28'. */
  hints?: Readonly<Record<string, string>>;
  /** 'done' shows the picture 'done3' once piece 3 is placed. */
  placed?: string;
  /** The level's own kind, and what lies above the board. */
  kind?: ComponentClass<FreeDragLevel>;
  head?: number;
  over?: readonly Prefab[];
  /** Pieces as they lie in the strip; well mixed when left out. */
  strip?: readonly (string | number)[];
}

export interface Link {
  at: XY;
  angle?: number;
  scale?: number | XY;
  /** Shared by several links. */
  picture?: string;
}

const PAPER = 0xfff3d6;

/** Spots in rows from the top, each row in the middle. */
export const grid = (
  rows: readonly (readonly (string | number)[])[],
  [dx, dy]: XY = [174, 206],
  top = 236,
): Record<string, XY> =>
  Object.fromEntries(
    rows.flatMap((row, r) =>
      row.map((name, c): [string, XY] => [String(name), [(c - (row.length - 1) / 2) * dx, top - r * dy]]),
    ),
  );

export function stripScene({
  spots,
  size = [126, 142],
  board = [sprite('wall=wall', { at: [0, -20] })],
  frame,
  clues,
  cluesGo = false,
  plates = true,
  sizes = {},
  links = {},
  front = [],
  start = 0,
  chart,
  zoom,
  twins = [],
  hints = {},
  placed = '',
  kind = FreeDragLevel,
  head,
  over,
  strip,
  ...folder
}: StripScene): Prefab {
  // A list keeps its order: what comes last lies on top.
  const all = Array.isArray(spots)
    ? spots.map(([id, at]): [string, XY] => [String(id), at])
    : Object.entries(spots as Readonly<Record<string, XY>>);
  const placeOf = new Map(all);
  /** Those without a frame or clue are there from the start. */
  const there = optionsOf(folder.level)?.initShowNodeList ?? [];
  const awaited = all.filter(([id]) => !there.includes(id));
  const names = folder.texts.names ?? {};
  /** Middle of the plate under a spot. */
  const under = ([x, y]: XY): XY => [x, y - size[1] / 2 - 21];
  const plate = (name: string, at: XY, width: number, height: number) =>
    sprite(name, { picture: 'common/plate', at, size: [width, height], tint: PAPER, inner: true });

  const spot = ([id, at]: [string, XY]): Prefab =>
    node(
      id,
      { at },
      sprite(`${there.includes(id) ? '' : placed}${id}=photo`, { size: sizes[id] ?? size, inner: true }),
      plates && plate('namePlate', under([0, 0]), size[0] + 6, 40),
      plates &&
        label('name', names[id] ?? '', {
          at: under([0, 0]),
          size: [size[0], 36],
          fontSize: 24,
          weight: 900,
          inner: true,
        }),
    );
  const hint = ([key, text]: [string, string]): Prefab => {
    const places = key.split(',').flatMap((id) => {
      const at = placeOf.get(id);
      return at ? [at] : [];
    });
    const xs = places.map(([x]) => x);
    const [left, right] = [Math.min(...xs), Math.max(...xs)];
    const width = right - left + size[0] + 34;
    return sprite(
      key,
      {
        picture: 'common/plate',
        at: under([(left + right) / 2, places[0]?.[1] ?? 0]),
        size: [width, 62],
        tint: PAPER,
        inner: true,
      },
      label('text', text, { size: [width - 8, 58], fontSize: 24 }),
    );
  };
  /** '5,9' for a piece that fits on spot 9, too. */
  const keyOf = (id: string | number): string => {
    const group = twins.find((all) => all.map(String).includes(String(id))) ?? [];
    return [id, ...group.filter((other) => String(other) !== String(id))].join(',');
  };
  const frameOf = ([id, at]: [string, XY], i: number): Prefab =>
    frame === 'own'
      ? sprite(`back${id}=back${id}`, { at, ownOrigin: true })
      : sprite(`${frame}=${frame === 'nobody' ? id : 'frame'}`, {
          at,
          angle: frame === 'nobody' ? 0 : ((i * 3) % 5) - 2,
          inner: true,
        });
  const clueSprites = clues
    ? awaited.map(([id, [x, y]]) =>
        sprite(`clue${id}=${cluesGo ? id : 'clue'}`, {
          at: [x + clues[0], y + clues[1]],
          ownOrigin: true,
          inner: true,
        }),
      )
    : [];
  const layers = [
    ...board,
    ...(frame && frame !== 'nobody' ? awaited.map(frameOf) : []),
    node(
      'line',
      {},
      ...(frame === 'nobody' ? awaited.map(frameOf) : []),
      ...Object.entries(links).map(linkOf),
      ...Object.entries(hints).map(hint),
      ...(cluesGo ? clueSprites : []),
    ),
    node('bg', {}, ...all.map(spot)),
    ...(cluesGo ? [] : clueSprites),
    ...front,
  ];

  const cards = (strip ?? shuffle([...placeOf.keys()], seeded(7))).map((id) =>
    pieceCard(String(id), names[id], placed ? undefined : (sizes[id] ?? size), keyOf(id)),
  );
  return stripLevel({ type: kind, ...folder }, cards, layers, { start, chart, zoom, head, over });
}

function linkOf([key, link]: [string, XY | Link]): Prefab {
  const { picture = `link${key}`, ...place } = isPlace(link) ? { at: link } : link;
  return sprite(`${picture}=${key}`, { ...place, active: false, inner: true });
}

const isPlace = (link: XY | Link): link is XY => Array.isArray(link);
