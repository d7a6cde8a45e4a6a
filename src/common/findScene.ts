/** The scene of a find-the-fault level: the zoomable picture in its window, what is to be found, and the row of places below. */
import type { ComponentClass } from '../engine/scene/Component.ts';
import { label, mask, type NodeOptions, node, type Prefab, ref, sprite, with_ } from '../engine/scene/prefab.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';
import type { LevelTexts } from './contract.ts';
import { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';
import { framed, levelScene, wide } from './levelScene.ts';

type XY = readonly [number, number];

/** A place measured in the background's own drawing: from its upper left corner, y down. */
export const spot = (x: number, y: number): XY => [x - 500, 390 - y];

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
  /** Pictures on the touch area itself, for things that change when they are touched. */
  looks?: readonly Prefab[];
}

/** A thing that is dragged, slid or swiped. */
export interface Thing extends NodeOptions {
  at: XY;
  /** Needed by a thing without a picture. */
  size?: XY;
  /** Asset name; a thing without one is a plain touch area. */
  picture?: string;
}

export interface FindScene {
  id: number;
  type: ComponentClass<BrainLevelBase>;
  texts: LevelTexts;
  /** Remote folder where it is not the stage's own. */
  folder?: string;
  /** By id; a bare place stands for a plain thing. */
  finds: Readonly<Record<string, Find | XY>>;
  /** Scenery above the background, below what is found. */
  scenery?: readonly Prefab[];
  things?: Readonly<Record<string, Thing>>;
  /** Scenery above everything that is found. */
  front?: readonly Prefab[];
  /** More places to tap that are no finds. */
  taps?: readonly Prefab[];
  /** Layers above the whole level: close-ups. */
  above?: readonly Prefab[];
}

export function findScene({
  id,
  type,
  texts,
  folder,
  finds,
  scenery = [],
  things = {},
  front = [],
  taps = [],
  above = [],
}: FindScene): Prefab {
  const all = Object.entries(finds).map(([key, find]): [string, Find] => [key, isPlace(find) ? { at: find } : find]);
  const ids = all.map(([key]) => key);
  const map = node(
    'map',
    { size: [1000, 780] },
    sprite('bg=bg', { size: [1000, 780] }),
    ...scenery,
    ...all.flatMap(([key, find]) => thingOf(key, find)),
    ...front,
    node('otherTouch', {}, ...all.map(([key, find]) => areaOf(`${key}_touchShowNode`, find, find.looks)), ...taps),
    node('moveTouchParent', {}, ...Object.entries(things).map(([key, thing]) => draggable(key, thing))),
    node('node_tab', {}, ...all.map(([key, { mark, ...find }]) => areaOf(key, mark ?? find))),
  );
  return levelScene(
    { id, type, texts, folder, above },
    ...pictureWindow(map),
    slotRow(ids.length),
    iconsOf(ids),
    clock(),
    penalty(),
  );
}

/** A close-up over the whole screen: a dark layer that closes when tapped beside the picture. */
export const closeUp = (name: string, ...pictures: Prefab[]): Prefab =>
  sprite(name, { picture: 'common/ink', size: [1200, 1900], opacity: 230, active: false, z: 500 }, ...pictures);

/** The picture's window between task line and list, with its ink lines and the wood below. */
export const pictureWindow = (map: Prefab, name = 'imgParentNode'): Prefab[] =>
  framed(
    mask(
      name,
      { at: [0, 105], size: [750, 700] },
      [with_(doubleFingerScaleCtl, { map: ref(map.name) }), ...wide()],
      map,
    ),
  );

/** Places that fill with finds: two rows of six or five, or one row. */
export function slotRow(count: number): Prefab {
  const perRow = count > 10 ? 6 : 5;
  const [pitch, width, height] = count > 10 ? [119, 106, 96] : count > 5 ? [136, 120, 94] : [136, 120, 150];
  const rows = count > 10 ? [-305, -411] : count > 5 ? [-309, -412] : [-358];
  const inRow = Math.min(count, perRow);
  const places = Array.from({ length: count }, (_, i) => {
    const x = ((i % perRow) - (inRow - 1) / 2) * pitch;
    return slot([x, rows[Math.floor(i / perRow)] ?? 0], [width, height]);
  });
  return node('answerLayoutNode', {}, ...places);
}

/** A hole in the wood that a find fills; `caption` names its label. */
export function slot(at: XY, [width, height]: XY, caption = 'lbl_name'): Prefab {
  const tall = height > 100;
  return sprite(
    'answerItemNode',
    { at, size: [width, height], picture: 'common/slot-empty' },
    sprite('found', { size: [width, height], picture: 'common/slot-found', active: false }),
    sprite('imgIcon', { at: [0, tall ? 18 : 10], size: tall ? [84, 84] : [54, 54] }),
    label(caption, '', {
      at: [0, tall ? -52 : -29],
      size: [width - 8, tall ? 30 : 24],
      fontSize: 21,
      fit: 'shrink',
    }),
  );
}

const iconsOf = (ids: readonly string[]): Prefab =>
  node('iconSpriteNodes', { active: false }, ...ids.map((id) => sprite(`${id}=${id}`)));

function thingOf(id: string, { at, painted, angle, z, hidden }: Find): Prefab[] {
  return painted ? [] : [sprite(`${id}=thing${id}`, { at, angle, z, active: !hidden })];
}

/** Where a find is touched and marked. Without a size it takes that of its thing when the level begins. */
const areaOf = (
  name: string,
  { at, size, touch }: Pick<Find, 'at' | 'size' | 'touch'>,
  looks: readonly Prefab[] = [],
): Prefab => node(name, { at: touch ?? at, size }, ...looks);

function draggable(name: string, { picture, ...place }: Thing): Prefab {
  return picture ? sprite(`${picture}=${name}`, place) : node(name, place);
}

/** The level's own time, for where no shell shows one. */
const clock = (): Prefab =>
  node(
    'node_ui',
    {},
    label('lblTime', '', { at: [0, 425], fontSize: 34, weight: 900, outline: { colour: '#FFFFFF', width: 8 } }),
  );

const penalty = (): Prefab =>
  label('lbMinTime', '-5', {
    fontSize: 44,
    weight: 900,
    colour: '#E0445A',
    outline: { colour: '#FFFFFF', width: 8 },
    opacity: 0,
  });

const isPlace = (find: Find | XY): find is XY => Array.isArray(find);
