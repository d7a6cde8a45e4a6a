/** The scene of a find-the-fault level: the zoomable picture in its window, what is to be found, and the row of places below. */
import { Widget } from '../engine/parts/Widget.ts';
import type { ComponentClass } from '../engine/scene/Component.ts';
import { label, mask, type NodeOptions, node, type Prefab, ref, shape, sprite, with_ } from '../engine/scene/prefab.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';
import type { LevelTexts } from './contract.ts';
import { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';

/** Smallest side of anything that can be tapped. */
const FINGER = 70;
const INK = '#3D2436';

type XY = readonly [number, number];

/** A place measured in the background's own drawing: from its upper left corner, y down. */
export const spot = (x: number, y: number): XY => [x - 500, 390 - y];

/** A thing to find. Places count from the picture's middle, y up. */
export interface Find {
  at: XY;
  size: XY;
  /** The thing is part of the background: its picture only shows in the row. */
  painted?: boolean;
  /** Touch area where it differs from the thing, as it does for a thing half hidden. */
  touch?: { at?: XY; size?: XY };
  angle?: number;
  /** Drawn above or below its neighbours. */
  z?: number;
  /** Hidden until something shows it. */
  hidden?: boolean;
}

/** A thing that is dragged, slid or swiped. */
export interface Thing extends NodeOptions {
  at: XY;
  size: XY;
  /** Asset name; a thing without one is a plain touch area. */
  picture?: string;
}

export interface FindScene {
  id: number;
  type: ComponentClass<BrainLevelBase>;
  texts: LevelTexts;
  /** Remote folder where it is not the stage's own. */
  folder?: string;
  finds: Readonly<Record<string, Find>>;
  /** Scenery above the background, below what is found. */
  scenery?: readonly Prefab[];
  things?: Readonly<Record<string, Thing>>;
  /** Scenery above everything that is found. */
  front?: readonly Prefab[];
}

export function findScene({
  id,
  type,
  texts,
  folder = '',
  finds,
  scenery = [],
  things = {},
  front = [],
}: FindScene): Prefab {
  const ids = Object.keys(finds);
  const map = node(
    'map',
    { size: [1000, 780] },
    sprite('bg=bg', { size: [1000, 780] }),
    ...scenery,
    ...ids.flatMap((key) => thingOf(key, finds[key] as Find)),
    ...front,
    node('otherTouch', {}, ...ids.map((key) => touchAreaOf(key, finds[key] as Find))),
    node('moveTouchParent', {}, ...Object.entries(things).map(([key, thing]) => draggable(key, thing))),
    node('node_tab', {}, ...ids.map((key) => markOf(key, finds[key] as Find))),
  );
  return node(
    `kelta_vok_level${id}`,
    { size: [750, 1334] },
    [with_(type, { levelID: id, texts, folder })],
    node('game', { size: [750, 1334] }, ...pictureWindow(map), slotRow(ids.length), iconsOf(ids), penalty()),
    speechStrip(),
    ...marks(),
  );
}

/** The picture's window between task line and list, with its ink lines and the wood below. */
export function pictureWindow(map: Prefab, name = 'imgParentNode'): Prefab[] {
  const wide = () => [with_(Widget, { fill: 'column' })];
  return [
    sprite('shelf', { picture: 'common/wood-light', at: [0, -480], size: [750, 470] }, wide()),
    mask(
      name,
      { at: [0, 105], size: [750, 700] },
      [with_(doubleFingerScaleCtl, { map: ref(map.name) }), with_(Widget, { fill: 'column' })],
      map,
    ),
    sprite('line-top', { picture: 'common/ink', at: [0, 455], size: [750, 8] }, wide()),
    sprite('line-foot', { picture: 'common/ink', at: [0, -245], size: [750, 8] }, wide()),
  ];
}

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

function slot(at: XY, [width, height]: XY): Prefab {
  const tall = height > 100;
  return sprite(
    'answerItemNode',
    { at, size: [width, height], picture: 'common/slot-empty' },
    sprite('found', { size: [width, height], picture: 'common/slot-found', active: false }),
    sprite('imgIcon', { at: [0, tall ? 18 : 10], size: tall ? [84, 84] : [54, 54] }),
    label('lbl_name', '', {
      at: [0, tall ? -52 : -29],
      size: [width - 8, tall ? 30 : 24],
      fontSize: 21,
      fit: 'shrink',
    }),
  );
}

const iconsOf = (ids: readonly string[]): Prefab =>
  node('iconSpriteNodes', { active: false }, ...ids.map((id) => sprite(`${id}=${id}`)));

function thingOf(id: string, { at, size, painted, angle, z, hidden }: Find): Prefab[] {
  return painted ? [] : [sprite(`${id}=thing${id}`, { at, size, angle, z, active: !hidden })];
}

function touchAreaOf(id: string, { at, size, touch = {} }: Find): Prefab {
  const [width, height] = touch.size ?? size;
  return node(`${id}_touchShowNode`, {
    at: touch.at ?? at,
    size: [Math.max(width, FINGER), Math.max(height, FINGER)],
  });
}

/** The ring that is drawn around a find. */
function markOf(id: string, { at, size, touch = {} }: Find): Prefab {
  const [width, height] = touch.size ?? size;
  const [rx, ry] = [Math.max(width, FINGER) / 2 + 10, Math.max(height, FINGER) / 2 + 10];
  return node(
    id,
    { at: touch.at ?? at, size: [rx * 2, ry * 2] },
    shape('findNode', { size: [rx * 2, ry * 2] }, (g) =>
      g.ellipse(0, 0, rx, ry).stroke('#FFFFFF', 15).ellipse(0, 0, rx, ry).stroke('#FF5C6A', 8),
    ),
  );
}

function draggable(name: string, { picture, ...place }: Thing): Prefab {
  return picture ? sprite(`${picture}=${name}`, place) : node(name, place);
}

const penalty = (): Prefab =>
  label('lbMinTime', '-5', {
    fontSize: 44,
    weight: 900,
    colour: '#E0445A',
    outline: { colour: '#FFFFFF', width: 8 },
    opacity: 0,
  });

/** The bubble that takes the task line's place while somebody speaks. */
export const speechStrip = (): Prefab =>
  sprite(
    'msg',
    { at: [0, 508], size: [726, 84], picture: 'common/bubble', active: false, z: 900 },
    label('text', '', { size: [680, 70], fontSize: 36, colour: INK }),
  );

/** The marks of a level's end. */
export const marks = (): Prefab[] => [
  sprite('c.dg=dg', { z: 999, active: false }),
  sprite('c.cw=cw', { z: 999, active: false }),
];
