/** The scene of a board that is completed from a strip: its spots in their frames, and the pieces below. */

import { Sprite } from '../../engine/parts/Sprite.ts';
import type { ComponentClass } from '../../engine/scene/Component.ts';
import { has, label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { actor, type LevelFolder, optionsOf } from '../level/levelScene.ts';
import { FreeDragLevel } from './FreeDragLevel.ts';
import { inStrip, pieceCard, stripLevel } from './stripParts.ts';

export interface StripScene extends LevelFolder<FreeDragLevel> {
  /**
   * Middle of each piece's spot on the board, by the piece's name; `grid`, `ring` and `along` lay out many. Pictures and
   * clue names bear the same name.
   */
  spots: Readonly<Record<string, XY | Stand>> | readonly (readonly [name: string | number, at: XY | Stand])[];
  /** Side of a piece on the board. */
  size?: XY;
  /** What lies behind the spots; the picture 'wall' when left out. */
  board?: readonly Prefab[];
  /** Before the board: what looks as if it mattered. The line of its name says why it does not. */
  innocent?: readonly Prefab[];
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
  /**
   * Pictures that come when one of these pieces is placed: `{ '3,5': [x, y] }` shows 'link3,5'; `{ 5: { to: 3, picture: 'leash' } }`
   * stretches 'leash' from 5 to 3, whether anybody is there yet or not.
   */
  links?: Readonly<Record<string, XY | Link | Tie | readonly (Link | Tie)[]>>;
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
  /** Groups that are in sight together: their pieces come together, well mixed, one wave after the other. */
  waves?: readonly (readonly (string | number)[])[];
}

/** Somebody or something that stands in the picture once the piece has come. */
export interface Stand {
  /** Where its foot is. */
  at: XY;
  /** The picture that stands there. */
  as: string;
  /** That picture is a figure, and moves. */
  acts?: boolean;
  scale?: number;
}

/** A ribbon, a lead, a look from one piece to another. */
export interface Tie {
  to: string | number;
  /** Lies level in its drawing, its left end at whoever brings it. */
  picture: string;
  /** As it is drawn when left out. */
  width?: number;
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

/** Spots in a ring, the first on top, clockwise. */
export const ring = (names: readonly (string | number)[], [x, y]: XY, radius: number): Record<string, XY> =>
  Object.fromEntries(
    names.map((name, i): [string, XY] => {
      const turn = Math.PI / 2 - (i * 2 * Math.PI) / names.length;
      return [String(name), [x + Math.cos(turn) * radius, y + Math.sin(turn) * radius]];
    }),
  );

/** Spots at equal distances on a way through these points: a winding queue, stairs, a table that goes round the corner. */
export const along = (names: readonly (string | number)[], ...way: readonly XY[]): Record<string, XY> => {
  const length = way.reduce((sum, to, i) => sum + far(way[i - 1] ?? to, to), 0);
  return Object.fromEntries(
    names.map((name, i) => [String(name), pointAt(way, (length * i) / Math.max(names.length - 1, 1))] as const),
  );
};

const far = (from: XY, to: XY): number => Math.hypot(to[0] - from[0], to[1] - from[1]);

function pointAt([from = [0, 0], to, ...on]: readonly XY[], left: number): XY {
  if (!to) return from;
  const length = far(from, to);
  if (left > length) return pointAt([to, ...on], left - length);
  const share = left / (length || 1);
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
}

export function stripScene({
  spots,
  size = [126, 142],
  board = [sprite('wall=wall', { at: [0, -20] })],
  innocent = [],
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
  twins,
  hints = {},
  placed = '',
  kind = FreeDragLevel,
  head,
  over,
  strip,
  waves,
  ...folder
}: StripScene): Prefab {
  // A list keeps its order: what comes last lies on top.
  const given = Array.isArray(spots)
    ? spots.map(([id, at]): [string, XY | Stand] => [String(id), at])
    : Object.entries(spots as Readonly<Record<string, XY | Stand>>);
  const stands = new Map(given.flatMap(([id, one]) => (isPlace(one) ? [] : [[id, one] as const])));
  /** What stands on its foot is put where its body will be. */
  const up = size[1] / 2;
  const all = given.map(([id, one]): [string, XY] => [id, isPlace(one) ? one : [one.at[0], one.at[1] + up]]);
  const placeOf = new Map(all);
  const options = optionsOf(folder.level);
  const alike = twins ?? Object.values(options?.groups ?? {});
  const isLate = Boolean(placed && options?.together);
  /** Those without a frame or clue are there from the start. */
  const there = options?.initShowNodeList ?? [];
  const awaited = all.filter(([id]) => !there.includes(id));
  const names = folder.texts.names ?? {};
  /** Middle of the plate under a spot. */
  const under = ([x, y]: XY): XY => [x, y - size[1] / 2 - 21];
  const plate = (name: string, at: XY, width: number, height: number) =>
    sprite(name, { picture: 'common/plate', at, size: [width, height], tint: PAPER, inner: true });

  const photo = (id: string): Prefab => {
    const { as, acts, scale } = stands.get(id) ?? {};
    if (!as)
      return sprite(`${there.includes(id) || isLate ? '' : placed}${id}=photo`, {
        size: sizes[id] ?? size,
        inner: true,
      });
    if (acts) return actor(`${as}=photo`, [0, -up], { scale, inner: true });
    return sprite(`${as}=photo`, { at: [0, -up], scale, ownOrigin: true, inner: true });
  };
  const spot = ([id, at]: [string, XY]): Prefab =>
    node(
      id,
      { at },
      photo(id),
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
    const group = alike.find((all) => all.map(String).includes(String(id))) ?? [];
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
    ...innocent,
    ...(frame && frame !== 'nobody' ? awaited.map(frameOf) : []),
    node(
      'line',
      {},
      ...(frame === 'nobody' ? awaited.map(frameOf) : []),
      ...Object.entries(links).flatMap((link) => linksOf(link, placeOf)),
      ...Object.entries(hints).map(hint),
      ...(cluesGo ? clueSprites : []),
    ),
    node('bg', {}, ...all.map(spot)),
    ...(isLate
      ? [node('looks', { active: false }, ...all.map(([id]) => sprite(`${placed}${id}=${id}`, { inner: true })))]
      : []),
    ...(cluesGo ? [] : clueSprites),
    ...front,
  ];

  const cards = (strip?.map(String) ?? inStrip([...placeOf.keys()], { waves, groups: options?.groups })).map((id) =>
    pieceCard(id, names[id], placed ? undefined : (sizes[id] ?? size), keyOf(id)),
  );
  return stripLevel({ type: kind, ...folder, props: { innocent: innocentNames(innocent) } }, cards, layers, {
    start,
    chart,
    zoom,
    head,
    over,
  });
}

type Links = NonNullable<StripScene['links']>[string];

function linksOf([key, link]: [string, Links], spots: ReadonlyMap<string, XY>): Prefab[] {
  if (isList(link)) return link.flatMap((one) => linksOf([key, one], spots));
  if (!isPlace(link) && 'to' in link) return [ribbon(key, link, spots)];
  const { picture = `link${key}`, ...place } = isPlace(link) ? { at: link } : link;
  return [sprite(`${picture}=${key}`, { ...place, active: false, inner: true })];
}

/** From the middle of one spot to that of the other, below both; never upside down. */
function ribbon(key: string, { to, picture, width = 24 }: Tie, spots: ReadonlyMap<string, XY>): Prefab {
  const [x, y] = spots.get(key) ?? [0, 0];
  const [endX, endY] = spots.get(String(to)) ?? [x, y];
  const isBack = endX < x;
  return node(
    `${picture}=${key}`,
    {
      at: [(x + endX) / 2, (y + endY) / 2],
      size: [Math.hypot(endX - x, endY - y), width],
      angle: (Math.atan2(endY - y, endX - x) * 180) / Math.PI,
      scale: [1, isBack ? -1 : 1],
      active: false,
      inner: true,
    },
    [has(Sprite, { fill: { way: 'right', share: 1 } })],
  );
}

const isList = (link: Links): link is readonly (Link | Tie)[] => Array.isArray(link) && typeof link[0] === 'object';
const isPlace = (place: unknown): place is XY => Array.isArray(place) && typeof place[0] === 'number';
