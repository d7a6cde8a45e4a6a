/** The scene of a find-the-fault level: the zoomable picture in its window, what is to be found, and the row of places below. */

import { label, type NodeOptions, node, type Prefab, place, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { type LevelFolder, levelScene } from '../level/levelScene.ts';
import { iconsOf, pictureWindow, slotRow } from '../level/window.ts';
import { FindLevel, placesOf } from './FindLevel.ts';
import { type LensOptions, lensNode, zoomOf } from './lens.ts';

/** A thing to find; its picture has its id for a name. Places count from the picture's middle, y up. */
export interface Find {
  at: XY;
  /** Size of the touch area; the picture's own when left out. */
  size?: XY;
  /** The thing is part of the background: its picture only shows in the row. */
  painted?: boolean;
  /** Middle of the touch area where it differs from the thing's, as for a thing half hidden. */
  touch?: XY;
  /** Where the ring is drawn, when it is not around the touch area. */
  mark?: { at: XY; size: XY };
  angle?: number;
  /** Drawn above or below its neighbours. */
  z?: number;
  /** Hidden until something shows it. */
  hidden?: boolean;
  /** Too small to be seen: it shows in the lens, and in the picture once it is found. */
  tiny?: boolean;
  /** Pictures on the touch area itself, for things that change when they are touched. */
  looks?: readonly Prefab[];
}

/** A find that is already in the picture: where it is touched, and how large its ring is. */
export const painted = (at: XY, size: XY): Find => ({ at, size, painted: true });

/** A thing that is dragged, slid or swiped. */
export interface Thing extends NodeOptions {
  /** `at` is where the drawing has its origin. */
  ownOrigin?: boolean;
  at: XY;
  /** Needed by a thing without a picture. */
  size?: XY;
  /** Asset name; a thing without one is a plain touch area. */
  picture?: string;
  /** What it costs; the tag goes where the thing goes. */
  tag?: string;
}

export interface FindScene extends LevelFolder<FindLevel> {
  /** By id; a bare place stands for a plain thing. */
  finds: Readonly<Record<string, Find | XY>>;
  /** Scenery above the background, below what is found. */
  scenery?: readonly Prefab[];
  /** What looks as if it mattered: the line of its name says why not. */
  innocent?: readonly Prefab[];
  things?: Readonly<Record<string, Thing>>;
  /** Scenery above everything that is found. */
  front?: readonly Prefab[];
  /** Who or what the last words are about: comes into the picture when everything is found. */
  last?: readonly Prefab[];
  /** More places to tap that are no finds. */
  taps?: readonly Prefab[];
  /** A magnifying glass for what is tiny; `looksAt` makes its rules. */
  lens?: LensOptions;
}

export function findScene({
  finds,
  scenery = [],
  innocent = [],
  things = {},
  front = [],
  last = [],
  taps = [],
  lens,
  ...folder
}: FindScene): Prefab {
  const all = Object.entries(finds).map(([key, find]): [string, Find] => [key, isPlace(find) ? { at: find } : find]);
  const ids = all.map(([key]) => key);
  const map = node(
    'map',
    { size: [1000, 780] },
    sprite('bg=bg', { size: [1000, 780] }),
    ...scenery,
    ...innocent,
    ...all.flatMap(([key, find]) => thingOf(key, find, lens)),
    ...front,
    node('otherTouch', {}, ...all.map(([key, find]) => areaOf(`${key}_touchShowNode`, find, find.looks)), ...taps),
    node(
      'moveTouchParent',
      {},
      ...Object.entries(things).map(([key, thing]) => draggable(key, thing)),
      ...(lens
        ? [
            lensNode(
              lens,
              all.flatMap(([key, find]) => inLens(key, find, lens)),
            ),
          ]
        : []),
    ),
    ...(last.length ? [node('last', { active: false }, ...last)] : []),
    node(
      'node_tab',
      {},
      ...all.map(([key, { mark, ...find }]) => place(areaOf(key, mark ?? find), key, { inner: true })),
    ),
  );
  const price = typeof folder.level === 'function' ? undefined : folder.level.price;
  return levelScene(
    { type: FindLevel, ...folder, props: { innocent: innocentNames(innocent) } },
    ...pictureWindow(map, undefined, { sideways: !folder.tall }),
    ...(price ? [counter()] : []),
    slotRow(price ? placesOf(price, ids.length) : ids.length, Boolean(price?.prices)),
    iconsOf(ids),
    clock(),
    penalty(),
  );
}

function thingOf(id: string, { at, painted, angle, z, hidden, tiny }: Find, lens?: LensOptions): Prefab[] {
  const scale = tiny && lens ? 1 / zoomOf(lens) : 1;
  return painted ? [] : [sprite(`${id}=thing${id}`, { at, angle, z, scale, active: !hidden && !tiny })];
}

/** A tiny thing as the lens shows it. */
const inLens = (id: string, { at, angle, tiny, hidden }: Find, lens: LensOptions): Prefab[] =>
  tiny ? [sprite(`${id}=${id}_touchShowNode2`, { at, angle, scale: 1 / zoomOf(lens), active: !hidden })] : [];

/** Where a find is touched and marked. Without a size it takes that of its thing when the level begins. */
const areaOf = (
  name: string,
  { at, size, touch }: Pick<Find, 'at' | 'size' | 'touch'>,
  looks: readonly Prefab[] = [],
): Prefab => node(name, { at: touch ?? at, size }, ...looks);

function draggable(name: string, { picture, tag, ...place }: Thing): Prefab {
  const price = tag ? label('tag', tag, { ...RED, at: [0, -40], fontSize: 26, inner: true }) : undefined;
  return picture ? sprite(`${picture}=${name}`, place, price) : node(name, place, price);
}

/** What is still to be paid; it hangs over the picture's lower edge and hides little of it. */
const counter = (): Prefab =>
  sprite(
    'rentPlate',
    { picture: 'common/counter', at: [0, -238], size: [270, 60] },
    label('lblRent', '', { size: [230, 44], fontSize: 30, weight: 900 }),
  );

/** The level's own time, for where no shell shows one. */
const clock = (): Prefab =>
  node(
    'node_ui',
    {},
    label('lblTime', '', { at: [0, 425], fontSize: 34, weight: 900, outline: { colour: '#FFFFFF', width: 8 } }),
  );

const RED = { weight: 900, colour: '#E0445A', outline: { colour: '#FFFFFF', width: 8 } } as const;

const penalty = (): Prefab => label('lbMinTime', '-5', { ...RED, fontSize: 44, opacity: 0 });

const isPlace = (find: Find | XY): find is XY => Array.isArray(find);
