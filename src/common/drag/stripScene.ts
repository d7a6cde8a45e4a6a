/** The scene of a board that is completed from a strip: its spots in their frames, and the pieces below. */

import type { ComponentClass } from '../../engine/scene/Component.ts';
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { actor, type LevelFolder, optionsOf } from '../level/levelScene.ts';
import { FreeDragLevel } from './FreeDragLevel.ts';
import { sitterName, sittersIn } from './Sitters.ts';
import { isPlace, type Links, linksOf } from './stripLinks.ts';
import { inStrip, pieceCard, stripLevel } from './stripParts.ts';
import { UnseatLevel } from './UnseatLevel.ts';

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
  /** Picture of the empty frame around each spot, or 'own': 'back3' lies behind spot 3. That called 'nobody' goes when its piece comes, and so does 'nobody3' with 'nobodies'. */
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
  links?: Readonly<Record<string, Links>>;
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

const PAPER = 0xfff3d6;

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
  kind,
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
  const { sits = {}, groups = {} } = options ?? {};
  /** Whose spots others sit on; a place may be a whole group. */
  const taken = new Map(
    Object.entries(sits).flatMap(([place, wrong]) =>
      wrong.map((piece, i) => [String(groups[place]?.[i] ?? place), String(piece)] as const),
    ),
  );
  const names = folder.texts.names ?? {};
  const shared: Shared = { size, sizes, names, plates, stands, there, placed: isLate ? '' : placed };
  const clueSprites = clues
    ? awaited.map(([id, [x, y]]) =>
        sprite(`clue${id}=${cluesGo ? id : 'clue'}`, {
          at: [x + clues[0], y + clues[1]],
          ownOrigin: true,
          inner: true,
        }),
      )
    : [];
  const leaves = frame === 'nobody' || frame === 'nobodies';
  const frames = frame ? awaited.filter(([id]) => !(leaves && taken.has(id))).map(frameOf(frame)) : [];
  const sitters = [...taken].map(([spot, id]) =>
    node(sitterName(id), { at: placeOf.get(spot) ?? [0, 0], size }, photo(id, shared)),
  );
  const layers = [
    ...board,
    ...innocent,
    ...(leaves ? [] : frames),
    node(
      'line',
      {},
      ...(leaves ? frames : []),
      ...Object.entries(links).flatMap((link) => linksOf(link, placeOf)),
      ...Object.entries(hints).map(([key, text]) => hint(key, text, placeOf, size)),
      ...(cluesGo ? clueSprites : []),
    ),
    ...sitters,
    node('bg', {}, ...all.map(([id, at]) => spot(id, at, shared))),
    ...(isLate
      ? [node('looks', { active: false }, ...all.map(([id]) => sprite(`${placed}${id}=${id}`, { inner: true })))]
      : []),
    ...(cluesGo ? [] : clueSprites),
    ...front,
  ];

  const cards = (strip?.map(String) ?? inStrip([...placeOf.keys()], { waves, groups: options?.groups })).map((id) =>
    pieceCard(id, names[id], placed ? undefined : (sizes[id] ?? size), keyOf(id, alike)),
  );
  return stripLevel(
    {
      type: kind ?? (sittersIn(sits).length ? UnseatLevel : FreeDragLevel),
      ...folder,
      props: { innocent: [...innocentNames(innocent), ...sittersIn(sits).map(sitterName)] },
    },
    cards,
    layers,
    {
      start,
      chart,
      zoom,
      head,
      over,
    },
  );
}

/** What all spots of a board have in common. */
interface Shared extends Required<Pick<StripScene, 'size' | 'sizes' | 'plates' | 'placed'>> {
  names: Readonly<Record<string, string>>;
  stands: ReadonlyMap<string, Stand>;
  /** Those that are on the board from the start. */
  there: readonly string[];
}

/** A spot with the picture that comes, and its name below. */
function spot(id: string, at: XY, shared: Shared): Prefab {
  const { size, names, plates } = shared;
  const place = { at: under([0, 0], size), inner: true };
  return node(
    id,
    { at },
    photo(id, shared),
    plates && sprite('namePlate', { ...place, picture: 'common/plate', size: [size[0] + 6, 40], tint: PAPER }),
    plates && label('name', names[id] ?? '', { ...place, size: [size[0], 36], fontSize: 24, weight: 900 }),
  );
}

function photo(id: string, { size, sizes, stands, there, placed }: Shared): Prefab {
  const { as, acts, scale } = stands.get(id) ?? {};
  const at: XY = [0, -size[1] / 2];
  if (!as) return sprite(`${there.includes(id) ? '' : placed}${id}=photo`, { size: sizes[id] ?? size, inner: true });
  return acts
    ? actor(`${as}=photo`, at, { scale, inner: true })
    : sprite(`${as}=photo`, { at, scale, ownOrigin: true, inner: true });
}

/** A note under one empty spot or several. */
function hint(key: string, text: string, places: ReadonlyMap<string, XY>, size: XY): Prefab {
  const spots = key.split(',').flatMap((id) => [places.get(id) ?? []].filter(isPlace));
  const xs = spots.map(([x]) => x);
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  const width = right - left + size[0] + 34;
  const at = under([(left + right) / 2, spots[0]?.[1] ?? 0], size);
  return sprite(
    key,
    { picture: 'common/plate', at, size: [width, 62], tint: PAPER, inner: true },
    label('text', text, { size: [width - 8, 58], fontSize: 24 }),
  );
}

/** Middle of the plate under a spot. */
const under = ([x, y]: XY, [, height]: XY): XY => [x, y - height / 2 - 21];

const frameOf =
  (frame: string) =>
  ([id, at]: [string, XY], i: number): Prefab => {
    if (frame === 'own') return sprite(`back${id}=back${id}`, { at, ownOrigin: true });
    if (frame === 'nobodies') return sprite(`nobody${id}=${id}`, { at, ownOrigin: true, inner: true });
    if (frame === 'nobody') return sprite(`nobody=${id}`, { at, angle: 0, inner: true });
    return sprite(`${frame}=frame`, { at, angle: ((i * 3) % 5) - 2, inner: true });
  };

/** '5,9' for a piece that fits on spot 9, too. */
function keyOf(id: string, alike: readonly (readonly (string | number)[])[]): string {
  const group = alike.map((all) => all.map(String)).find((all) => all.includes(id)) ?? [];
  return [id, ...group.filter((other) => other !== id)].join(',');
}
